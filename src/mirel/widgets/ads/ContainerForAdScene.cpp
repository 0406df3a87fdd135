/*
 * Holds the screen while a full-screen ad runs, then closes itself and passes on whether the ad
 * was watched. The ad's end and a press on the cover both lead to DelayedClose.
 */
#include "mirel/widgets/ads/ContainerForAdScene.h"

#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "pelto/scene/SceneManager.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Wait.h"
#include "platform/ui/Button.h"

namespace Mirel::Ads {

Task<> ContainerForAdScene::DidLoad() {
  if (CanvasBackgroundImage) CanvasBackgroundImage->Owner().SetActive(false);
  return Ready();
}

Task<> ContainerForAdScene::DidAppear() {
  // The ad may report its end after this scene is gone, so the callback checks its reference
  // first.
  auto close = [self = Ref(*this)](bool watchedReward) {
    if (self) self->Run(self->DelayedClose(watchedReward));
  };
  FallbackButton->OnClick.Subscribe(*this, [close] { close(false); });
  // An ad that doesn't start counts as watched.
  if (!SceneData().Start(close)) close(true);
  return Ready();
}

Task<> ContainerForAdScene::DelayedClose(bool watchedReward) {
  // Only the first report counts; a later one must not pop another overlay.
  if (std::exchange(closing_, true)) co_return;
  co_await Seconds(0.033);
  while (!ActiveScene()) co_await NextFrame();

  auto& scenes = GetManager<SceneManager>();
  if (auto callback = SceneData().Callback)
    scenes.PopOverlay(LegacyModalSceneDataResult([callback, watchedReward] { callback(watchedReward); }));
  else
    scenes.PopOverlay({});
}

const Template<ContainerForAdScene> ContainerForAdTemplate = [](Builder& ui) -> ContainerForAdScene& {
  auto cover = ui.Filling("AdContainer");
  cover.Add<RaycastTarget>();
  auto& scene = cover.Add<ContainerForAdScene>();
  scene.FallbackButton = cover.Add<Button>();
  return scene;
};

}
