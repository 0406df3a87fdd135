#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Levels {

// The player's total experience at the last report. The next one subtracts it, to say what was gained in between.
struct LatestDailyExpGained {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.LatestDailyExpGained";

  Guid Id;
  DateTime Date;
  int LatestTotalXp = 0;
};
BOOST_DESCRIBE_STRUCT(LatestDailyExpGained, (), (Id, Date, LatestTotalXp))

}
