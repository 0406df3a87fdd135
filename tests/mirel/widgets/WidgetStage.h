#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/design/DesignSystemManager.h"
#include "tests/pelto/scene/TestStage.h"

namespace Mirel {

// A stage with the game's looks, and a page to build on.
struct WidgetStage : testing::Test, TestStage {
  DesignSystemManager Design{ASSETS "/design"};
  Builder Page = Builder(Running.Scenes.Persistent()).Sheet(-1);

  void Wait(float seconds) { Frames(int(std::ceil(seconds * 60))); }
};

}
