#pragma once
#include "mirel/services/missions/Badge.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel::Missions {

// The badges from the server's list come first, then those that were won since.
class BadgesService : public BaseService {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> RequestBadges();
  bool RequestedBadgesOnce() const { return requestedBadgesOnce_; }  // a request has succeeded

  // Ignores a badge that the player already has. A badge without a date gets the current one.
  void AddToBadges(Badge);
  void AddToBadges(const Wire::PlayerBadgeModel& badge) { AddToBadges(Badge::From(badge)); }

  bool ShouldShowTutorial() const;

  std::vector<Badge> Badges;
  Signal<> OnBadgesUpdated;

private:
  bool requestedBadgesOnce_ = false;
};

}
