#pragma once
#include <optional>

#include "mirel/services/values/TabPageIdentifier.h"
#include "mirel/widgets/routes/HeaderSceneData.h"

namespace Mirel {

struct TabSceneData : HeaderSceneData {
  std::string SceneName() const override { return "Tab"; }

  std::optional<TabPageIdentifier> ReturnTabPage;  // the page that was last open
  Vec2 GamesPosition;                              // where the player has scrolled the list of games
};

struct TabSceneResult : ISceneDataResult {
  bool GoToShopTab = false;
};

}
