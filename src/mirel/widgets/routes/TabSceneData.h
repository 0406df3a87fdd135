#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "mirel/services/values/TabPageIdentifier.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

// Opens the screen with the tabs.
struct TabSceneData : ISceneData {
  std::string SceneName() const override { return "Tab"; }

  std::optional<TabPageIdentifier> ReturnTabPage;  // the page that was last open
};

// The answer of a screen that returns to the tabs.
struct TabSceneResult : ISceneDataResult {
  bool GoToShopTab = false;
};

}
