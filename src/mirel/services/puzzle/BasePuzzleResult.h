/*
 * Holds what is known after a puzzle is finished: the play itself with its statistics, and the
 * changes to the player's account. Shared code works with the untyped base, while each game gets
 * its own types back through PuzzleResult.
 */
#pragma once
#include <memory>

#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/GameStatistics.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"

namespace Mirel {

struct BasePuzzleResult {
  virtual ~BasePuzzleResult() = default;

  std::shared_ptr<Mirel::BasePuzzle> BasePuzzle;
  bool Vitoria = false;
  TimeSpan Elapsed;
  std::shared_ptr<IGameStatistic> Statistics;  // this play is included
  int TotalGamesPlayed = 0;
  int TotalDaysCompleted = 0;
  int TotalDailyGoalCompleted = 0;
};

template <class TPuzzle, class TPlay, class TStatistics>
struct PuzzleResult : BasePuzzleResult {
  // Creates the object that Stats casts to, so values can be assigned through Stats right away.
  PuzzleResult() { Statistics = std::make_shared<TStatistics>(); }

  // BasePuzzle must be set before this is called. A puzzle of another type makes the cast throw
  // std::bad_cast.
  TPuzzle& Puzzle() const { return dynamic_cast<TPuzzle&>(*BasePuzzle); }
  TStatistics& Stats() const { return dynamic_cast<TStatistics&>(*Statistics); }

  TPlay Play;
};

struct PuzzleCompleteResult {
  std::shared_ptr<BasePuzzleResult> PlayResult;
  Wire::WalletModel Carteira;
  Wire::XpComputeResultModel XpComputeResult;
  std::vector<Wire::PlayerFixedMissionModel> UpdatedFixedMissions;
  Wire::PlayerFlameModel PlayerFlame;
  Wire::PrizesListModel Prizes;
};

}
