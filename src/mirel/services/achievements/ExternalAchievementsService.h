#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Account {

class AchievementsReporter;

// Reports the player's achievements to the device's game centre. The game doesn't wait for a report. It is dropped if
// nobody is signed in there or the device has no game centre.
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
