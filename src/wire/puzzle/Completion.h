#pragma once
#include "platform/time/DateTimeOffset.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"
#include "wire/Statistics.h"
#include "wire/Wallet.h"
#include "wire/puzzle/PuzzleType.h"

// What all games exchange when a puzzle ends, each with its own types.
namespace Wire {

// A play, as it is sent when it ends and as the server gives it back. Where the server gives back less, a game has a
// record for each.
struct BasePuzzlePlay {
  Guid Puzzle;
  Guid Assinatura;              // the tag that came with the puzzle, unchanged
  DateTimeOffset Date;          // of the puzzle
  DateTimeOffset DataDoPlayer;  // today where the player is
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

// The answer to the end of a daily puzzle.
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

// The answer to the end of an unlimited puzzle. Without a next one the game asks for it when it needs it.
template <class TPuzzleResult, class TPuzzle>
struct BasePlayerCompleteUnlimitedResult : BasePlayerCompleteResult<TPuzzleResult> {
  std::optional<TPuzzle> NextPuzzle;

  TEMPLATE_RECORD_FROM(BasePlayerCompleteResult<TPuzzleResult>, BasePlayerCompleteUnlimitedResult, NextPuzzle)
};

}
