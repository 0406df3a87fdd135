#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"
#include "wire/Missions.h"

namespace Mirel::Missions {

// The badges that the player has earned.
class BadgesService : public BaseService {
public:
  using BaseService::BaseService;

  void AddToBadges(Wire::PlayerBadgeModel badge) { Badges.push_back(std::move(badge)); }

  std::vector<Wire::PlayerBadgeModel> Badges;
};

}
