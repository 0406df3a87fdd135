#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/values/BadgeType.h"
#include "wire/Missions.h"

namespace Mirel::Analytics {
struct ReportedBadge;
}

namespace Mirel::Missions {

// A badge, whether the player owns it or is still after it.
struct Badge {
  static Badge From(const Wire::PlayerBadgeModel&);  // the server's list doesn't say what a badge was given for
  // The reward of a mission, which shares the mission's description. It may have none.
  static std::optional<Badge> Of(const Wire::PlayerFixedMissionModel&);
  static std::optional<Badge> Of(const Wire::PlayerMissionModel&);

  Analytics::ReportedBadge Reported() const;

  Guid Id;
  std::string Name, InternalName, Description, ImageUrl;
  BadgeType Type = BadgeType::Unknown;
  DateTime AquisitionDate;
};

}
