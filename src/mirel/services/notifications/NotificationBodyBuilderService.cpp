/*
 * Fills the placeholders of a notification text with the player's own numbers. The values are
 * worked out up front from the game statistics and the flame, and an empty one means that the
 * player has nothing to show for it. Such a value rejects the text only if the text uses its
 * placeholder.
 */
#include "mirel/services/notifications/NotificationBodyBuilderService.h"

#include <boost/algorithm/string/replace.hpp>

#include "mirel/services/flame/FlameService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/Words.h"

namespace Mirel::Notifications {

namespace {

using Value = std::optional<std::string>;

Value TitleOf(PuzzleType game) { return game == PuzzleType::Unknown ? Value() : Words(FactsOf(game).Title); }
Value NumberOf(std::optional<int> count) { return count ? std::to_string(*count) : Value(); }
// Only a count of exactly 1 takes the singular: 1 gives the first key, while 0 and 5 give the
// second.
Value WordFor(std::optional<int> count, TextKey one, TextKey many) {
  return count ? Value(Words(*count == 1 ? one : many)) : Value();
}

// Returns the current run of wins, or the best one if there is none.
std::optional<int> WinsInARow(const Puzzle::PlayerStatistics& statistics, PuzzleType game) {
  if (game == PuzzleType::Unknown) return {};
  auto& wins = *statistics.GetGameStatistic(game);
  return wins.CurrentWinSequence >= 1 ? wins.CurrentWinSequence : wins.BestWinSequence;
}

std::optional<int> BestWinsInARow(const Puzzle::PlayerStatistics& statistics, PuzzleType game) {
  if (game == PuzzleType::Unknown) return {};
  return statistics.GetGameStatistic(game)->BestWinSequence;
}

}

std::optional<std::string> NotificationBodyBuilderService::BuildNotificationBody(std::string body) const {
  auto& statistics = GetService<Puzzle::GameStatisticsService>().CurrentStatistics;
  auto flame = GetService<Flame::FlameService>().GetFlameState();
  // Without a flame the streak is 0 rather than empty, so a text about the flame's days is still
  // accepted and shows 0.
  int streak = flame ? flame->Streak : 0;
  auto mostPlayed = statistics.GetGameModeMaisJogado(), mostWon = statistics.GetGameModeMaiorBestWinSequence();
  // The two numbers may belong to different games: the run is that of the most played game, the
  // best run that of the game with the longest one.
  auto run = WinsInARow(statistics, mostPlayed), bestRun = BestWinsInARow(statistics, mostWon);

  using enum TextKey;
  const std::pair<std::string_view, Value> placeholders[] = {
      {"dias_chama_acesa", NumberOf(streak)},
      {"Game_Mode_Mais_Jogado", TitleOf(mostPlayed)},
      {"sequencia_atual_vitorias", NumberOf(run)},
      {"Game_Mode_com_mais_numero_vitorias", TitleOf(mostWon)},
      {"numero_de_vitorias", NumberOf(bestRun)},
      {"dias_txt", WordFor(streak, push_notifications_day, push_notifications_days)},
      {"vitorias_seguidas_txt",
       WordFor(run, push_notifications_straight_victory, push_notifications_straight_victories)},
      {"vitorias_txt", WordFor(bestRun, push_notifications_victory, push_notifications_victories)},
  };
  for (const auto& [placeholder, value] : placeholders) {
    // The bare name is searched for, so any brackets around it in the text would stay. Every
    // occurrence is replaced.
    if (!body.contains(placeholder)) continue;
    if (!value) return {};
    boost::replace_all(body, placeholder, *value);
  }
  return body;
}

}
