#pragma once
#include <map>
#include <memory>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/GameStatistics.h"
#include "platform/data/Guid.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// The newest statistics of every game. The server computes them all.
class PlayerStatistics {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Statistics.PlayerStatistics";

  PlayerStatistics() = default;  // without any game
  explicit PlayerStatistics(const Wire::PlayerStatisticsModel&);

  // A type that is no game is an error, and so is the record of another game.
  const std::shared_ptr<IGameStatistic>& GetGameStatistic(Wire::PuzzleType) const;
  void UpdateGameStatistic(std::shared_ptr<IGameStatistic>, Wire::PuzzleType);
  void AddTotalGamesPlayed() { ++TotalGamesPlayed; }

  bool HasWins() const;
  // The game with the best streak, and the one that was played most. Unknown while all stand at 0.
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
