#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

class AchievementsReporter;

// A report is dropped if nobody is signed in at the device's game centre, or if the device has none.
class ExternalAchievementsService : public BaseService, public IBootable {
public:
  explicit ExternalAchievementsService(const ServiceUtils& utils, std::shared_ptr<AchievementsReporter> reporter = {})
      : BaseService(utils), reporter_(std::move(reporter)) {}

  void TryAuthenticate();

  void ReportPuzzleAchievement(Wire::PuzzleType, bool wonPuzzle, bool hardMode);
  void ReportStarAchievement();
  void ReportDailyStreakAchievement(int currentStreak);
  void AddLeaderBoardScore(std::string_view leaderBoardId, int value);

private:
  std::shared_ptr<AchievementsReporter> reporter_;
};

}
