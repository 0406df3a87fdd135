#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/values/BadgeType.h"
#include "wire/Missions.h"

namespace Mirel::Analytics {
struct ReportedBadge;
}

namespace Mirel::Missions {

struct Badge {
  static Badge From(const Wire::PlayerBadgeModel&);  // the record doesn't say for what the badge was given
  // Returns nothing if the mission gives no badge.
  static std::optional<Badge> Of(const Wire::PlayerFixedMissionModel&);
  static std::optional<Badge> Of(const Wire::PlayerMissionModel&);

  Analytics::ReportedBadge Reported() const;

  Guid Id;
  std::string Name, InternalName, Description, ImageUrl;
  BadgeType Type = BadgeType::Unknown;
  DateTime AquisitionDate;
};

}
