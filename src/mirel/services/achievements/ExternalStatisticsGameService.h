#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

// Passes the player's progress on to the device's game centre. Nothing depends on the outcome.
class ExternalStatisticsGameService : public BaseService {
public:
  using BaseService::BaseService;

  void ReportPuzzleAchievement(Wire::PuzzleType, bool wonPuzzle, bool hardMode);
  void ReportStarAchievement();
  void ReportDailyStreakAchievement(int currentStreak);
  void AddXpLeaderBoardScore(int xpGained);
};

}
