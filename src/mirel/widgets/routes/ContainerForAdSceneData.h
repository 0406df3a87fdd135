#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

namespace Ads {
class ContainerForAdScene;
}

// Asks for the invisible overlay that holds a screen still during a full-screen ad. It starts the ad, and answers like
// a dialog: with a LegacyModalSceneDataResult whose callback the screen runs when the overlay is gone.
struct ContainerForAdSceneData : IOverlaySceneData<Ads::ContainerForAdScene> {
  using Ended = std::function<void(bool rewardEarned)>;

  // `start` is given what to call at the end of the ad, and answers false if none starts. That earns the reward too.
  static ContainerForAdSceneData Rewarded(std::function<bool(Ended)> start, Ended callback);
  static ContainerForAdSceneData Interstitial(std::function<bool(std::function<void()>)> start,
                                              std::function<void()> callback);

  std::string SceneName() const override { return "ContainerForAd"; }

  std::function<bool(Ended)> Start;
  Ended Callback;  // may be empty
};

}
