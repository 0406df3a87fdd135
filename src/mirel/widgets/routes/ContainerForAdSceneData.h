#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

namespace Ads {
class ContainerForAdScene;
}

// Opens an invisible screen that starts a full-screen ad and blocks presses until it ends. It answers like a dialog,
// with a LegacyModalSceneDataResult whose callback runs when the screen has closed.
struct ContainerForAdSceneData : IOverlaySceneData<Ads::ContainerForAdScene> {
  using Ended = std::function<void(bool rewardEarned)>;

  // `start` gets the function to call at the end of the ad, and returns false if no ad starts. In that case the player
  // gets the reward too.
  static ContainerForAdSceneData Rewarded(std::function<bool(Ended)> start, Ended callback);
  static ContainerForAdSceneData Interstitial(std::function<bool(std::function<void()>)> start,
                                              std::function<void()> callback);

  std::string SceneName() const override { return "ContainerForAd"; }

  std::function<bool(Ended)> Start;
  Ended Callback;  // may be empty
};

}
