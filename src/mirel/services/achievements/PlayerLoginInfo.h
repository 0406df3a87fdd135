#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Mirel::Account {

// The last failed sign-in to the device's game centre. The game waits for a while before it tries again.
struct PlayerLoginInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.GameCenter.PlayerLoginInfo";

  Guid Id;
  std::optional<DateTime> LastFailedAttempt;
};
BOOST_DESCRIBE_STRUCT(PlayerLoginInfo, (), (Id, LastFailedAttempt))

}
