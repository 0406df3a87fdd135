/*
 * Builds a record for each game from the server's model and answers which game leads in a given
 * number. The constructor fills the map, and UpdateGameStatistic only exchanges records in it,
 * never adding a game. The order of the map decides ties, so ByPlaceInTies affects results as well
 * as lookup.
 */
#include "mirel/services/statistics/PlayerStatistics.h"

#include <boost/core/demangle.hpp>

#include "mirel/services/values/GameFacts.h"
#include "mirel/services/values/MemberName.h"

namespace Mirel::Puzzle {

using Wire::PuzzleType;

PlayerStatistics::PlayerStatistics(const Wire::PlayerStatisticsModel& model)
    : Id(Guid::Random()),
      TotalGamesPlayed(model.TotalGamesPlayed),
      TotalHardModeGamesPlayed(model.TotalHardModeGamesPlayed) {
  for (auto& game : AllGameFacts()) GameModeStatistics[game.Type] = game.Statistics(model);
}

// Returns a reference to the pointer inside the map, so it shows the new record after
// UpdateGameStatistic has replaced it.
const std::shared_ptr<IGameStatistic>& PlayerStatistics::GetGameStatistic(PuzzleType type) const {
  auto game = GameModeStatistics.find(type);
  if (game != GameModeStatistics.end()) return game->second;
  throw std::logic_error(fmt::format("{} não cadastrado no dictionary", MemberName(type)));
}

void PlayerStatistics::UpdateGameStatistic(std::shared_ptr<IGameStatistic> statistic, PuzzleType type) {
  // Applied to a reference, typeid gives the concrete record type, not IGameStatistic. The
  // statistic must not be null.
  auto recordOf = [](const IGameStatistic& game) -> const std::type_info& { return typeid(game); };
  const auto& record = recordOf(*statistic);
  auto game = GameModeStatistics.find(type);
  // Checked before the map is touched, so a refused record leaves the old one in place.
  if (game == GameModeStatistics.end() || recordOf(*game->second) != record)
    throw std::logic_error(
        fmt::format("Tipo de estatística não cadastrada no dicionário {}", boost::core::demangle(record.name())));
  game->second = std::move(statistic);
}

// No separate count is needed: a best sequence above 0 in some game means that there was a win.
bool PlayerStatistics::HasWins() const { return GetGameModeMaiorBestWinSequence() != PuzzleType::Unknown; }

PuzzleType PlayerStatistics::GetGameModeMaiorBestWinSequence() const {
  return GameWithGreatest(&IGameStatistic::BestWinSequence);
}

PuzzleType PlayerStatistics::GetGameModeMaisJogado() const { return GameWithGreatest(&IGameStatistic::GamesPlayed); }

PuzzleType PlayerStatistics::GameWithGreatest(int IGameStatistic::* value) const {
  auto valueOf = [value](const auto& game) { return (*game.second).*value; };
  // max_element returns the first of several equal values. If two games both have 5, the one that
  // comes earlier in the map's order wins.
  auto greatest = std::ranges::max_element(GameModeStatistics, {}, valueOf);
  // A greatest value of 0 means that no game has a result yet, so none is named.
  if (greatest == GameModeStatistics.end() || valueOf(*greatest) <= 0) return PuzzleType::Unknown;
  return greatest->first;
}

bool PlayerStatistics::ByPlaceInTies::operator()(PuzzleType a, PuzzleType b) const {
  auto place = [](PuzzleType type) {
    auto* game = FindFacts(type);
    // The type is the second part of the key. Without it, two games with the same place would
    // count as one key, and one would overwrite the other.
    return std::pair(game ? game->PlaceInTies : 0, type);
  };
  return place(a) < place(b);
}

}
