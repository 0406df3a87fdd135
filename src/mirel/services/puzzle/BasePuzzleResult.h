#pragma once
#include <memory>

#include "mirel/services/values/BasePuzzle.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"
#include "wire/Statistics.h"

namespace Mirel {

// How one puzzle ended, as the server has counted it. Each game's result adds its play and its own statistics.
struct BasePuzzleResult {
  virtual ~BasePuzzleResult() = default;

  std::shared_ptr<Mirel::BasePuzzle> BasePuzzle;
  bool Vitoria = false;
  TimeSpan Elapsed;
  Wire::BaseStatisticsModel Statistics;  // of this game, this play included
  int TotalGamesPlayed = 0;
  int TotalDaysCompleted = 0;
  int TotalDailyGoalCompleted = 0;
};

// The result of a game with the records that the server sent.
template <class TPuzzle, class TPlay, class TStatistics>
struct PuzzleResult : BasePuzzleResult {
  TPuzzle& Puzzle() const { return dynamic_cast<TPuzzle&>(*BasePuzzle); }

  TPlay Play;
  TStatistics Stats;
};

// All that the end of a puzzle has changed.
struct PuzzleCompleteResult {
  std::shared_ptr<BasePuzzleResult> PlayResult;
  Wire::WalletModel Carteira;
  Wire::XpComputeResultModel XpComputeResult;
  std::vector<Wire::PlayerFixedMissionModel> UpdatedFixedMissions;
  Wire::PlayerFlameModel PlayerFlame;
  Wire::PrizesListModel Prizes;
};

}
