#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

// Nothing in the game depends on whether these reports arrive.
class ExternalStatisticsGameService : public BaseService {
public:
  using BaseService::BaseService;

  void ReportPuzzleAchievement(Wire::PuzzleType, bool wonPuzzle, bool hardMode);
  void ReportStarAchievement();
  void ReportDailyStreakAchievement(int currentStreak);
  void AddXpLeaderBoardScore(int xpGained);
};

}
