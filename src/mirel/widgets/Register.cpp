/*
 * Registers two overlays under the names by which they are opened, each with the code that builds
 * it.
 */
#include "mirel/widgets/Register.h"

#include "mirel/widgets/ads/ContainerForAdScene.h"
#include "mirel/widgets/dialogs/LegacyModalScene.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Widgets {

void RegisterScenes() {
  DefineOverlay("ContainerForAd", Ads::ContainerForAdTemplate);

  using Dialogs::LegacyModalScene;
  // Only the bare scene is built here, on a node that fills its parent.
  DefineOverlay<LegacyModalScene>(
      "LegacyModal", [](Builder& ui) -> LegacyModalScene& { return ui.Filling("Dialog").Add<LegacyModalScene>(); });
}

}
