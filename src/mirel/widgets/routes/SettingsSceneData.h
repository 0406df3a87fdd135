#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

struct SettingsSceneData : ISceneData {
  std::string SceneName() const override { return "Settings"; }

  Vec2 ListPosition;  // outlives the screen, which is built again in other colours
};

}
