#include "drive/previews/Previews.h"

#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsLogger.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"

namespace Drive {

// A colour, a style, an icon, a layout or an animation that a screen asks for and nobody has defined shows up here by
// its name.
TEST(Previews, AllLookRightInEveryTheme) {
  for (auto mode : AllColorModes)
    for (auto& preview : AllPreviews()) {
      Engine engine;
      DesignSystemManager design(ASSETS "/design");
      design.SetOverride(mode);
      DsLogger::TakeUnknown();

      auto& root = engine.Tree.Root();
      root.AddChild("Camera").Add<Camera>();
      root.BuildBelow([&] {
        auto page = Builder(root).Sheet();
        preview.Build(page);
      });
      for (int i = 0; i < 30; i++) engine.Frame(0.1f);
      EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>()) << preview.Name;
    }
}

}
