#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

// Opens the coins page in front of a puzzle or its completion screen.
struct ShopSceneData : ISceneData {
  std::string SceneName() const override { return "Shop"; }
};

}
