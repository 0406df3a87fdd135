/*
 * Stores the ids of the seasonal missions that were marked as seen, so they aren't presented as
 * new again.
 */
#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Missions {

struct SeenSeasonalMissions {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Missions.Seasonal.SeenSeasonalMissions";

  Guid Id;
  std::vector<Guid> Missions;
};
BOOST_DESCRIBE_STRUCT(SeenSeasonalMissions, (), (Id, Missions))

}
