#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"

namespace Wire {
struct GlobalConfigRateUsModel;
}

namespace Mirel::Review {

// Whether the player was asked to rate the game. Nothing changes while the configuration has that switched off.
struct ReviewInfo {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.ReviewInfo";

  // If it returns true, it stores the level, so that the next question waits for a later one.
  bool CanShowRateUsModalOnLevelUp(const Wire::GlobalConfigRateUsModel&, int playerLevel);
  void SetReviewRequested(const Wire::GlobalConfigRateUsModel&);
  void SetReviewShown(const Wire::GlobalConfigRateUsModel&);

  Guid Id;
  bool RateUsShown = false;
  bool OldUser = false;  // the player was asked by an older version of the game
  bool RateUsRequestedOnce = false;
  int LastLevelShowed = 0;
};
BOOST_DESCRIBE_STRUCT(ReviewInfo, (), (Id, RateUsShown, OldUser, RateUsRequestedOnce, LastLevelShowed))

}
