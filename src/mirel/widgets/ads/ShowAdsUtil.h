#pragma once
#include "mirel/services/ads/Placements.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Ads {

struct RewardedOutcomes {
  std::function<void()> OnEarned;
  std::function<void()> OnSkip;  // the player closed the ad early
  std::function<void()> OnNoAd;  // none came while the player waited
};

// Shows the ad in its container. The outcome runs when that is gone.
void ShowRewarded(RewardedService, IGenericSceneManager& screen, RewardedOutcomes);

// The same if an ad is ready. If none is and `waitForAd` is set, waits up to five seconds under the loading overlay.
// False if nothing happens: no outcome runs then.
bool TryShowRewarded(RewardedService, IGenericSceneManager& screen, bool waitForAd, RewardedOutcomes);

}
