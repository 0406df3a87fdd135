/*
 * Brings both kinds of ad into the one form that the ad screen runs: a start function and an end
 * callback that takes a bool.
 */
#include "mirel/widgets/routes/ContainerForAdSceneData.h"

namespace Mirel {

ContainerForAdSceneData ContainerForAdSceneData::Rewarded(std::function<bool(Ended)> start, Ended callback) {
  ContainerForAdSceneData data;
  data.Start = std::move(start);
  data.Callback = std::move(callback);
  return data;
}

ContainerForAdSceneData ContainerForAdSceneData::Interstitial(std::function<bool(std::function<void()>)> start,
                                                              std::function<void()> callback) {
  ContainerForAdSceneData data;
  // An interstitial earns nothing, so its end is reported as false.
  data.Start = [start](Ended ended) { return start([ended] { ended(false); }); };
  // Wrapping an empty callback would make Callback look set, and calling it would throw.
  if (callback) data.Callback = [callback](bool) { callback(); };
  return data;
}

}
