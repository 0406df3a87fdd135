#pragma once
#include <memory>

#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/GameStatistics.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"

namespace Mirel {

// The result of one puzzle, as the server has counted it. Each game derives a result with its play and its statistics.
struct BasePuzzleResult {
  virtual ~BasePuzzleResult() = default;

  std::shared_ptr<Mirel::BasePuzzle> BasePuzzle;
  bool Vitoria = false;
  TimeSpan Elapsed;
  std::shared_ptr<IGameStatistic> Statistics;  // the statistics of the game, this play included
  int TotalGamesPlayed = 0;
  int TotalDaysCompleted = 0;
  int TotalDailyGoalCompleted = 0;
};

// The result of a game, with the play that the server sent.
template <class TPuzzle, class TPlay, class TStatistics>
struct PuzzleResult : BasePuzzleResult {
  PuzzleResult() { Statistics = std::make_shared<TStatistics>(); }

  TPuzzle& Puzzle() const { return dynamic_cast<TPuzzle&>(*BasePuzzle); }
  TStatistics& Stats() const { return dynamic_cast<TStatistics&>(*Statistics); }

  TPlay Play;
};

// Everything that changed when the puzzle was completed.
struct PuzzleCompleteResult {
  std::shared_ptr<BasePuzzleResult> PlayResult;
  Wire::WalletModel Carteira;
  Wire::XpComputeResultModel XpComputeResult;
  std::vector<Wire::PlayerFixedMissionModel> UpdatedFixedMissions;
  Wire::PlayerFlameModel PlayerFlame;
  Wire::PrizesListModel Prizes;
};

}
