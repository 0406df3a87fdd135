#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/TabPageIdentifier.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

struct TabSceneData : ISceneData {
  std::string SceneName() const override { return "Tab"; }

  std::optional<TabPageIdentifier> ReturnTabPage;  // the page that was last open
};

struct TabSceneResult : ISceneDataResult {
  bool GoToShopTab = false;
};

}
