#pragma once
#include "mirel/services/ads/Placements.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Ads {

struct RewardedOutcomes {
  std::function<void()> OnEarned;
  std::function<void()> OnSkip;  // the player closed the ad early
  std::function<void()> OnNoAd;  // no ad came in time
};

// One of the outcomes is called when the ad's screen has closed.
void ShowRewarded(RewardedService, IGenericSceneManager& screen, RewardedOutcomes);

// With `waitForAd` this waits up to five seconds for an ad. If it returns false, no outcome is called.
bool TryShowRewarded(RewardedService, IGenericSceneManager& screen, bool waitForAd, RewardedOutcomes);

}
