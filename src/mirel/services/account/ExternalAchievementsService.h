#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

// Tells the device's game centre what the player has achieved. Reports are dropped while nobody is signed in to one,
// and this device has none.
class ExternalAchievementsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void TryAuthenticate() {}

  void ReportPuzzleAchievement(Wire::PuzzleType, bool /*wonPuzzle*/, bool /*hardMode*/) {}
  void ReportStarAchievement() {}
  void ReportDailyStreakAchievement(int /*currentStreak*/) {}
  void AddLeaderBoardScore(std::string_view /*leaderBoardId*/, int /*value*/) {}
};

}
