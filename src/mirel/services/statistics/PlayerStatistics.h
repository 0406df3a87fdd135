#pragma once
#include <map>
#include <memory>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/GameStatistics.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// The server computes all statistics.
class PlayerStatistics {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Statistics.PlayerStatistics";

  PlayerStatistics() = default;  // contains no game
  explicit PlayerStatistics(const Wire::PlayerStatisticsModel&);

  // These functions throw an exception for a type that is no game, and for statistics of another game.
  const std::shared_ptr<IGameStatistic>& GetGameStatistic(Wire::PuzzleType) const;
  void UpdateGameStatistic(std::shared_ptr<IGameStatistic>, Wire::PuzzleType);
  void AddTotalGamesPlayed() { ++TotalGamesPlayed; }

  bool HasWins() const;
  // Both functions return Unknown while all numbers are 0.
  Wire::PuzzleType GetGameModeMaiorBestWinSequence() const;
  Wire::PuzzleType GetGameModeMaisJogado() const;

  struct ByPlaceInTies {
    bool operator()(Wire::PuzzleType, Wire::PuzzleType) const;
  };

  Guid Id;
  std::string Language;
  std::map<Wire::PuzzleType, std::shared_ptr<IGameStatistic>, ByPlaceInTies> GameModeStatistics;
  int TotalGamesPlayed = 0;
  int TotalHardModeGamesPlayed = 0;

private:
  Wire::PuzzleType GameWithGreatest(int IGameStatistic::* value) const;
};
BOOST_DESCRIBE_STRUCT(PlayerStatistics, (),
                      (Id, Language, GameModeStatistics, TotalGamesPlayed, TotalHardModeGamesPlayed))

}
