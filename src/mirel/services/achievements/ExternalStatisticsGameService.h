#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

// Reports the player's progress to the device's game centre. Nothing in the game depends on whether that works.
class ExternalStatisticsGameService : public BaseService {
public:
  using BaseService::BaseService;

  void ReportPuzzleAchievement(Wire::PuzzleType, bool wonPuzzle, bool hardMode);
  void ReportStarAchievement();
  void ReportDailyStreakAchievement(int currentStreak);
  void AddXpLeaderBoardScore(int xpGained);
};

}
