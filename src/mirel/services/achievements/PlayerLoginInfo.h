#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Account {

// When signing in to the device's game centre last failed. It isn't tried again soon.
struct PlayerLoginInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.GameCenter.PlayerLoginInfo";

  Guid Id;
  std::optional<DateTime> LastFailedAttempt;
};
BOOST_DESCRIBE_STRUCT(PlayerLoginInfo, (), (Id, LastFailedAttempt))

}
