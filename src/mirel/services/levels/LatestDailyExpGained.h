#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Levels {

// The next report subtracts this experience, to say what the day has brought.
struct LatestDailyExpGained {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.LatestDailyExpGained";

  Guid Id;
  DateTime Date;
  int LatestTotalXp = 0;
};
BOOST_DESCRIBE_STRUCT(LatestDailyExpGained, (), (Id, Date, LatestTotalXp))

}
