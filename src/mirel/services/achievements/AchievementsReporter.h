#pragma once
#include "mirel/services/achievements/Achievements.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// Reports are sent one after the other, and a failed one isn't repeated.
class AchievementsReporter : public BaseService {
public:
  using BaseService::BaseService;
  static std::shared_ptr<AchievementsReporter> OfThisDevice(const ServiceUtils&);  // null if it has no game centre

  virtual Task<> TryAuthenticate() { return Ready(); }
  virtual Task<> AddStep(Achievements::List) = 0;
  virtual Task<> SetSteps(Achievements::List, int steps) = 0;  // `steps` may be more than an achievement has
  virtual Task<> AddLeaderBoardScore(std::string /*leaderBoardId*/, int /*value*/) { return Ready(); }
};

}
