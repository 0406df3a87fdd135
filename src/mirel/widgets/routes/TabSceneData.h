#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

// Asks for the screen with the tabs.
struct TabSceneData : ISceneData {
  std::string SceneName() const override { return "Tab"; }
};

}
