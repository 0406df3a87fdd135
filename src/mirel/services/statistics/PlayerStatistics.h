#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "wire/Statistics.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// The newest statistics of every game. The server computes them all.
class PlayerStatistics {
public:
  explicit PlayerStatistics(const Wire::PlayerStatisticsModel& = {});

  // A type that is no game is an error.
  const Wire::BaseStatisticsModel& GetGameStatistic(Wire::PuzzleType) const;
  void UpdateGameStatistic(const Wire::BaseStatisticsModel&, Wire::PuzzleType);
  void AddTotalGamesPlayed() { ++TotalGamesPlayed; }

  bool HasWins() const;
  // The game with the best streak, and the one that was played most. Unknown while all stand at 0.
  Wire::PuzzleType GetGameModeMaiorBestWinSequence() const;
  Wire::PuzzleType GetGameModeMaisJogado() const;

  int TotalGamesPlayed = 0;
  int TotalHardModeGamesPlayed = 0;

private:
  struct Entry {
    Wire::PuzzleType Type;
    Wire::BaseStatisticsModel Statistic;
  };

  std::size_t IndexOf(Wire::PuzzleType) const;
  Wire::PuzzleType GameWithGreatest(int Wire::BaseStatisticsModel::* value) const;

  std::vector<Entry> games_;  // the earlier one wins a tie
};

// Guesses per game, rounded down.
int AttemptAvg(const Wire::PasswordStatisticsModel&);

}
