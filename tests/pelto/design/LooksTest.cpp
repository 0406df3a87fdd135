/*
 * Builds four pages in each colour mode and fails if a look was asked for that the design doesn't
 * define. Three pages come from Pages.h, and the fourth is a sheet made here of text styles and
 * button presets. Each page gets its own engine with a hidden window and runs for two frames.
 * DsLogger gathers the unknown names over the whole run, and they are compared once at the end.
 */
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsLogger.h"
#include "pelto/ui/Template.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "tests/pelto/design/Pages.h"

namespace Pelto {

namespace {

void Header(Builder ui) {
  auto bar = ui.Row({.Spacing = 10, .Padding = Margins::Of(22, 16), .Stretch = false});
  bar.Pill("flame", "12");
  bar.Pill("star", "Lv 7");
  bar.Gap();
  bar.Pill("coin", "1,240");
  bar.Round("gear");
}

void Texts(Builder ui) {
  auto card = ui.Panel("card", {.Spacing = 4, .Padding = Margins::All(20), .Members = Align::Left});
  // Each sample shows the name of its style, so that it can be recognised in the picture.
  for (auto* style : {"huge", "title", "heading", "strong", "body", "small", "tiny", "button", "pill"})
    card.Text(style, std::string(style) + ", December 26");
}

void Buttons(Builder ui) {
  auto rows = ui.Column({.Spacing = 18});
  for (auto* preset : {"Primary", "Hard", "Coin", "Danger", "Ghost"}) {
    auto row = rows.Row({.Spacing = 12});
    row.Button(preset, {.Text = preset, .Icon = "play", .Badge = "+50", .Grow = 1});
    // The same preset once more, switched off, since a disabled button has a look of its own.
    row.Button(preset, {.Text = "Off", .Grow = 1}).SetInteractable(false);
  }
}

// A template has to return the component it stands for, here the last button, while the rest of
// the sheet is built on the way.
Template<DsButton> Sheet = [](Builder& ui) -> DsButton& {
  auto screen = ui.Filling("Screen").Boxed("paper");
  auto page = screen.Filling("Page", 0);
  page.Add<Column>(Column::Options{.Spacing = 14, .ExpandWidth = true});
  Header(page);
  auto body = page.Column({.Spacing = 20, .Padding = Margins::Of(22, 0)});
  Texts(body);
  Buttons(body);
  return body.Button("Primary", "Play");
};

}

TEST(Looks, AreDefinedInEveryTheme) {
  DesignSystemManager design(ASSETS "/design");
  // Takes away names that were noted before this test, so that the check at the end sees only its
  // own.
  DsLogger::TakeUnknown();
  std::pair<const char*, std::function<void(Builder)>> pages[] = {{"home", HomePage},
                                                                  {"dialogs", DialogsPage},
                                                                  {"crossword", CrosswordPage},
                                                                  {"sheet", [](Builder ui) { ui.Add(Sheet); }}};
  for (auto& [name, page] : pages)
    for (auto mode : AllColorModes) {
      // The mode is set before the page is built, so the page never has to change its colours.
      design.SetOverride(mode);
      Engine engine(Screen::Open({.Width = 1080, .Height = 1920, .Hidden = true}));
      // Without a window there is nothing to draw on, and the test ends here.
      ASSERT_TRUE(engine.Screen);
      auto& root = engine.Tree.Root();
      root.AddChild("Camera").Add<Camera>();
      auto& canvas = root.AddChild("Canvas");
      canvas.Add<Canvas>();
      canvas.BuildBelow([&] { page(Builder(canvas).Filling("Screen").Boxed("paper")); });
      engine.Frame(0.016f);
      engine.Frame(0.016f);
      // PICTURES names a folder for screenshots, which must exist already. The mode counts from 1
      // in the file name, so the mode with the value 0 gives home1.png for the home page.
      if (auto* folder = std::getenv("PICTURES"))
        engine.Screen->Read().Save(fmt::format("{}/{}{}.png", folder, name, int(mode) + 1));
    }
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>());
}

}
