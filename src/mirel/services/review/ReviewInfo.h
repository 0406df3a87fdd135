#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Mirel::Review {

// Whether the player was asked to rate the game.
struct ReviewInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ReviewInfo";

  Guid Id;
  bool RateUsShown = false;
  bool OldUser = false;  // of a version that asked another way
  bool RateUsRequestedOnce = false;
  int LastLevelShowed = 0;
};
BOOST_DESCRIBE_STRUCT(ReviewInfo, (), (Id, RateUsShown, OldUser, RateUsRequestedOnce, LastLevelShowed))

}
