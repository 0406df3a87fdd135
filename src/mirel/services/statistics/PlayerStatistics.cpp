#include "mirel/services/statistics/PlayerStatistics.h"

#include "mirel/services/values/GameFacts.h"
#include "mirel/services/values/MemberName.h"

namespace Mirel::Puzzle {

using Wire::BaseStatisticsModel, Wire::PuzzleType;

PlayerStatistics::PlayerStatistics(const Wire::PlayerStatisticsModel& model)
    : TotalGamesPlayed(model.TotalGamesPlayed), TotalHardModeGamesPlayed(model.TotalHardModeGamesPlayed) {
  for (auto& game : AllGameFacts()) GameModeStatistics[game.Type] = {game.Statistics(model)};
}

const BaseStatisticsModel& PlayerStatistics::GetGameStatistic(PuzzleType type) const {
  auto game = GameModeStatistics.find(type);
  if (game != GameModeStatistics.end()) return game->second;
  throw std::logic_error(fmt::format("{} não cadastrado no dictionary", MemberName(type)));
}

void PlayerStatistics::UpdateGameStatistic(const BaseStatisticsModel& statistic, PuzzleType type) {
  auto game = GameModeStatistics.find(type);
  if (game == GameModeStatistics.end())
    throw std::logic_error(fmt::format("Tipo de estatística não cadastrada no dicionário {}", MemberName(type)));
  game->second = {statistic};
}

bool PlayerStatistics::HasWins() const { return GetGameModeMaiorBestWinSequence() != PuzzleType::Unknown; }

PuzzleType PlayerStatistics::GetGameModeMaiorBestWinSequence() const {
  return GameWithGreatest(&BaseStatisticsModel::BestStreak);
}

PuzzleType PlayerStatistics::GetGameModeMaisJogado() const {
  return GameWithGreatest(&BaseStatisticsModel::GamesPlayed);
}

PuzzleType PlayerStatistics::GameWithGreatest(int BaseStatisticsModel::* value) const {
  auto rank = [value](const auto& game) { return std::pair(game.second.*value, -FactsOf(game.first).PlaceInTies); };
  auto greatest = std::ranges::max_element(GameModeStatistics, {}, rank);
  if (greatest == GameModeStatistics.end() || greatest->second.*value <= 0) return PuzzleType::Unknown;
  return greatest->first;
}

int AttemptAvg(const Wire::PasswordStatisticsModel& stats) {
  if (stats.GamesPlayed == 0) return 0;
  int total = 0;
  for (auto [attempts, games] : stats.JogadasByTentativas) total += attempts * games;
  return total / stats.GamesPlayed;
}

}
