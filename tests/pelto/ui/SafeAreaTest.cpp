/*
 * Lays a page on a canvas with covered margins and checks which area each set of options leaves
 * it, first after a frame, then after a second update, and again when its place and options are
 * set anew.
 */
#include "pelto/ui/SafeArea.h"

#include "platform/frame/Engine.h"
#include "platform/object/Node.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

// A phone of 1200 × 2160 pixels, which are two to a unit, with a notch and a bar.
TEST(SafeArea, KeepsClearOfTheNotch) {
  using enum VerticalOptions;
  using enum BehaviourOptions;
  // These are pixels; in units they are 20 on the right, 50 at the top and 30 at the bottom.
  SafeArea::Covered = {.Left = 0, .Right = 40, .Top = 100, .Bottom = 60};
  Engine running;
  running.ScreenSize = {1200, 2160};
  auto& canvas = running.Tree.Root().AddChild("Canvas");
  canvas.Add<Canvas>();

  struct {
    SafeArea::Options Wants;
    // Some options start from where the page stands, so a second update changes it again: TopOnly
    // goes from 1080 to 1030 and then to 980, while FullHeight stays at 1000.
    Rect Page, PageUpdated;  // from the lower left corner of the canvas
  } cases[] = {
      {{}, {0, 0, 600, 1080}, {0, 0, 600, 1080}},
      {{.Vertical = FullHeight}, {0, 30, 600, 1000}, {0, 30, 600, 1000}},
      {{.Vertical = FullHeight, .VerticalInfluence = 0.5f}, {0, 15, 600, 1040}, {0, 15, 600, 1040}},
      {{.Vertical = TopOnly}, {0, 0, 600, 1030}, {0, 0, 600, 980}},
      {{.Vertical = BottomOnly, .VerticalBehaviour = Move}, {0, 30, 600, 1080}, {0, 60, 600, 1080}},
      {{.Vertical = TopOnly, .VerticalBehaviour = ScaleUp}, {0, -25, 600, 1130}, {0, -50, 600, 1180}},
      {{.Horizontal = HorizontalOptions::RightOnly}, {0, 0, 580, 1080}, {0, 0, 560, 1080}},
      {{.Horizontal = HorizontalOptions::FullWidth}, {0, 0, 580, 1080}, {0, 0, 580, 1080}},
  };
  for (auto& [wants, before, after] : cases) {
    auto& page = canvas.AddChild("Page");
    page.Place.Fill();
    auto& area = page.Add<SafeArea>(wants);
    auto seen = [&] {
      Vec2 corner = page.Place.LocalPosition() + page.Place.Area().Min() - canvas.Place.Area().Min();
      return Rect::Between(corner, corner + page.Place.Size());
    };
    running.Frame(0);
    EXPECT_EQ(seen(), before);
    area.ForceUpdate();
    EXPECT_EQ(seen(), after);

    area.FixRectTransform(true, true);
    EXPECT_EQ(seen(), (Rect{0, 0, 600, 1080}));
    area.Config({.Vertical = TopOnly, .VerticalInfluence = 1.5f}, true);
    float influence = wants.VerticalInfluence;  // the new one is no share
    // With a share of 0.5 the top takes 25 units, which leaves 1055.
    EXPECT_EQ(seen(), (Rect{0, 0, 600, 1080 - 50 * influence}));
    EXPECT_EQ(area.GetDistanceRaw(), (Margins{.Right = 40, .Top = 100 * influence}));
    page.Destroy();
  }
  // Covered is shared by all areas, so it is cleared for the tests that follow.
  SafeArea::Covered = {};
}

}
