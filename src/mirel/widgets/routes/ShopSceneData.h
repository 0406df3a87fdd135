#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

// Asks for the coins page, above a puzzle or its result.
struct ShopSceneData : ISceneData {
  std::string SceneName() const override { return "Shop"; }
};

}
