#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Consent {

// A player who has agreed isn't asked again for a month.
struct ConsentRequestCooldown {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ConsentRequestCooldown";
  static constexpr int DaysToCooldown = 30;

  bool ShouldSkipRequest(DateTime utcNow) const { return (utcNow - LastTimeRequested).Days() <= DaysToCooldown; }

  Guid Id = Guid::One;
  DateTime LastTimeRequested;  // in UTC
};
BOOST_DESCRIBE_STRUCT(ConsentRequestCooldown, (), (Id, LastTimeRequested))

}
