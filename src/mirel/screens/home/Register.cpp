/*
 * Registers the "Tab" scene with a function that builds its page, a filling node with the scene
 * component.
 */
#include "mirel/screens/home/Register.h"

#include "mirel/widgets/routes/TabSceneData.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Home {

void RegisterScenes() {
  using TabScene = MirelBaseScene<TabSceneData>;
  DefineScene<TabScene>("Tab", [](Builder& ui) -> TabScene& { return ui.Filling("Page").Add<TabScene>(); });
}

}
