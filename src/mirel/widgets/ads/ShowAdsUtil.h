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

// Shows the ad in its container screen. One of the outcomes is called when that screen has closed.
void ShowRewarded(RewardedService, IGenericSceneManager& screen, RewardedOutcomes);

// Shows an ad if one is ready. If `waitForAd` is set, it waits up to five seconds for one, with the loading overlay.
// Returns false if it does nothing; no outcome is called then.
bool TryShowRewarded(RewardedService, IGenericSceneManager& screen, bool waitForAd, RewardedOutcomes);

}
