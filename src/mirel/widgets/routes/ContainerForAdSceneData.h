#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

namespace Ads {
class ContainerForAdScene;
}

// This screen blocks presses until the ad ends. Its answer is a LegacyModalSceneDataResult, like that of a dialog.
struct ContainerForAdSceneData : IOverlaySceneData<Ads::ContainerForAdScene> {
  using Ended = std::function<void(bool rewardEarned)>;

  // `start` gets the function to call at the end of the ad. If it returns false, the player gets the reward too.
  static ContainerForAdSceneData Rewarded(std::function<bool(Ended)> start, Ended callback);
  static ContainerForAdSceneData Interstitial(std::function<bool(std::function<void()>)> start,
                                              std::function<void()> callback);

  std::string SceneName() const override { return "ContainerForAd"; }

  std::function<bool(Ended)> Start;
  Ended Callback;  // may be empty
};

}
