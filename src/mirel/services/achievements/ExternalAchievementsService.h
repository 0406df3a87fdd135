#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

class AchievementsReporter;

// Tells the device's game centre what the player has achieved. Nobody waits for a report, and it is dropped while
// nobody is signed in there, or without a reporter.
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
