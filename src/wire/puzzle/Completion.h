#pragma once
#include "platform/time/DateTimeOffset.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"
#include "wire/Statistics.h"
#include "wire/Wallet.h"
#include "wire/puzzle/PuzzleType.h"

// The records that game and server exchange when a puzzle ends. Each game fills in its own types.
namespace Wire {

// A finished play, which the server returns later. A game that gets fewer members back than it sends has two records.
struct BasePuzzlePlay {
  Guid Puzzle;
  Guid Assinatura;              // the server's mark on the puzzle, returned unchanged
  DateTimeOffset Date;          // the puzzle's date
  DateTimeOffset DataDoPlayer;  // today's date at the player's place
  TimeSpan Elapsed;
  bool GaveUp = false;
};
RECORD(BasePuzzlePlay, Puzzle, Assinatura, Date, DataDoPlayer, Elapsed, GaveUp)

template <class TPlay, class TStatistics, class TPuzzle>
struct BasePuzzleResultModel {
  TPlay Play;
  TStatistics Stats;
  TPuzzle Puzzle;
  int TotalGamesPlayed = 0;
  int TotalDaysCompleted = 0;
  int TotalDailyGoalCompleted = 0;

  TEMPLATE_RECORD(BasePuzzleResultModel, Play, Stats, Puzzle, TotalGamesPlayed, TotalDaysCompleted,
                  TotalDailyGoalCompleted)
};

template <class TPuzzleResult>
struct BasePlayerCompleteResult {
  TPuzzleResult PlayResult;
  WalletModel Carteira;
  XpComputeResultModel XpComputeResult;
  std::vector<PlayerFixedMissionModel> UpdatedFixedMissions;
  PlayerFlameModel Chama;
  PrizesListModel Prizes;

  TEMPLATE_RECORD(BasePlayerCompleteResult, PlayResult, Carteira, XpComputeResult, UpdatedFixedMissions, Chama, Prizes)
};

// If the answer contains no next puzzle, the game requests one when it needs it.
template <class TPuzzleResult, class TPuzzle>
struct BasePlayerCompleteUnlimitedResult : BasePlayerCompleteResult<TPuzzleResult> {
  std::optional<TPuzzle> NextPuzzle;

  TEMPLATE_RECORD_FROM(BasePlayerCompleteResult<TPuzzleResult>, BasePlayerCompleteUnlimitedResult, NextPuzzle)
};

}
