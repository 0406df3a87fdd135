#pragma once
#include "mirel/services/missions/Badge.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Missions {

// The badges that the player has earned: those that the server listed, then those won since.
class BadgesService : public BaseService {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> RequestBadges();
  bool RequestedBadgesOnce() const { return requestedBadgesOnce_; }  // with success

  void AddToBadges(Badge);  // one without a date is won now; one that is there already is not added again
  void AddToBadges(const Wire::PlayerBadgeModel& badge) { AddToBadges(Badge::From(badge)); }

  bool ShouldShowTutorial() const;

  std::vector<Badge> Badges;
  Signal<> OnBadgesUpdated;

private:
  bool requestedBadgesOnce_ = false;
};

}
