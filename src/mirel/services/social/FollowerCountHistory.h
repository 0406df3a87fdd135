#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Social {

// The number of followers when the player last looked at them.
struct FollowerCountHistory {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Social.FollowerCountHistory";

  Guid Id;
  int LastFollowerCount = 0;
};
BOOST_DESCRIBE_STRUCT(FollowerCountHistory, (), (Id, LastFollowerCount))

}
