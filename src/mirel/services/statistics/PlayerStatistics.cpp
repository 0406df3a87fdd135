#include "mirel/services/statistics/PlayerStatistics.h"

#include "mirel/services/values/GameFacts.h"
#include "mirel/services/values/MemberName.h"

namespace Mirel::Puzzle {

using Wire::BaseStatisticsModel, Wire::PuzzleType;

PlayerStatistics::PlayerStatistics(const Wire::PlayerStatisticsModel& model)
    : TotalGamesPlayed(model.TotalGamesPlayed), TotalHardModeGamesPlayed(model.TotalHardModeGamesPlayed) {
  for (auto& game : AllGameFacts()) games_.push_back({game.Type, game.Statistics(model)});
  std::ranges::sort(games_, {}, [](const Entry& game) { return FactsOf(game.Type).PlaceInTies; });
}

const BaseStatisticsModel& PlayerStatistics::GetGameStatistic(PuzzleType type) const {
  return games_[IndexOf(type)].Statistic;
}

void PlayerStatistics::UpdateGameStatistic(const BaseStatisticsModel& statistic, PuzzleType type) {
  games_[IndexOf(type)].Statistic = statistic;
}

bool PlayerStatistics::HasWins() const { return GetGameModeMaiorBestWinSequence() != PuzzleType::Unknown; }

PuzzleType PlayerStatistics::GetGameModeMaiorBestWinSequence() const {
  return GameWithGreatest(&BaseStatisticsModel::BestStreak);
}

PuzzleType PlayerStatistics::GetGameModeMaisJogado() const {
  return GameWithGreatest(&BaseStatisticsModel::GamesPlayed);
}

std::size_t PlayerStatistics::IndexOf(PuzzleType type) const {
  auto game = std::ranges::find(games_, type, &Entry::Type);
  if (game == games_.end()) throw std::logic_error(fmt::format("{} não cadastrado no dictionary", MemberName(type)));
  return std::size_t(game - games_.begin());
}

PuzzleType PlayerStatistics::GameWithGreatest(int BaseStatisticsModel::* value) const {
  auto valueOf = [value](const Entry& game) { return game.Statistic.*value; };
  auto greatest = std::ranges::max_element(games_, {}, valueOf);
  return valueOf(*greatest) > 0 ? greatest->Type : PuzzleType::Unknown;
}

int AttemptAvg(const Wire::PasswordStatisticsModel& stats) {
  if (stats.GamesPlayed == 0) return 0;
  int total = 0;
  for (auto [attempts, games] : stats.JogadasByTentativas) total += attempts * games;
  return total / stats.GamesPlayed;
}

}
