#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

// The data of a screen with a header.
struct HeaderSceneData : ISceneData {
  bool SettingsDropdownOpen = false;  // set while the screen is built again in other colours
};

}
