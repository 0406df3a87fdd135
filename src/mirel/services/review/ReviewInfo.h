#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Wire {
struct GlobalConfigRateUsModel;
}

namespace Mirel::Review {

// Whether the player was asked to rate the game. While the configuration has that switched off, nothing changes.
struct ReviewInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ReviewInfo";

  // Remembers the level if it may.
  bool CanShowRateUsModalOnLevelUp(const Wire::GlobalConfigRateUsModel&, int playerLevel);
  void SetReviewRequested(const Wire::GlobalConfigRateUsModel&);
  void SetReviewShown(const Wire::GlobalConfigRateUsModel&);

  Guid Id;
  bool RateUsShown = false;
  bool OldUser = false;  // of a version that asked another way
  bool RateUsRequestedOnce = false;
  int LastLevelShowed = 0;
};
BOOST_DESCRIBE_STRUCT(ReviewInfo, (), (Id, RateUsShown, OldUser, RateUsRequestedOnce, LastLevelShowed))

}
