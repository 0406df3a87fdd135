/*
 * Checks how materials keep their values and how their shaders change what the painter draws. A
 * material applies from Brush->With until the object it returns leaves its block, so that object
 * needs a name even though it isn't used again.
 */
#include "tests/platform/draw/DrawingTest.h"

namespace Platform {

struct MaterialTest : DrawingTest {};

TEST_F(MaterialTest, KeepsOnlyWhatItsShaderKnows) {
  Material wipe("TileWipe");
  Material copy = wipe;
  copy.Set("_Scale", 0.5f);
  // _Scale is a number, so the color is ignored and 0.5 stays.
  copy.Set("_Scale", Color::Black);
  copy.Set("_Nothing", 1.0f);
  EXPECT_EQ(copy.Number("_Scale"), 0.5f);
  // This is the default; a copy has values of its own.
  EXPECT_EQ(wipe.Number("_Scale"), 3);
  EXPECT_FALSE(copy.Has("_Nothing"));
  EXPECT_FALSE(Material("no such shader").Has("_Scale"));
}

TEST_F(MaterialTest, WipeCoversTheTileHalfway) {
  auto tile = Sprite::FromPixels(Pixels(8, 8, {255, 255, 255, 255}), "tile");
  // Draws the tile over a teal box, so teal at a pixel means that the wipe shows nothing there.
  auto at = [&](float slide, float scale) {
    Material wipe("TileWipe");
    wipe.Set("_Color", Red);
    wipe.Set("_SlideEffect", slide);
    wipe.Set("_Scale", scale);
    return Draw([&] {
      Brush->Box({}, {0, 0, 100, 100}, {.Fill = Teal});
      auto wiped = Brush->With(wipe);
      Brush->Picture({}, {0, 0, 100, 100}, *tile);
    });
  };
  Expect(at(-0.7f, 3), {{1, 50, Teal, "before"}, {99, 50, Teal, "before"}});
  Expect(at(0, 0.5f), {{1, 50, Red, "halfway, left"}, {99, 50, Red, "halfway, right"}});
  Expect(at(0.7f, 3), {{1, 50, Teal, "after"}, {99, 50, Teal, "after"}});
}

TEST_F(MaterialTest, ReachesAsFarAroundAPictureAsItIsGivenSpace) {
  auto tile = Sprite::FromPixels(Pixels(8, 8, {0, 128, 128, 255}), "tile");
  Material outline("Outline");
  outline.Set("_OutlineColor", Red);
  outline.Set("_OutlineWidth", 8.0f);
  auto seen = Draw([&] {
    auto look = Brush->With(outline);
    // The matrix doubles everything: the picture covers x 40 to 80 and y 30 to 70. The extra space
    // adds 10 pixels on the left and 4 above, so the outline ends at x 30 and y 74.
    Brush->Picture({2, 0, 0, 2, 0, 0}, {20, 15, 20, 20}, *tile, {.ExtraSpace = {.Left = 5, .Top = 2}});
  });
  Expect(seen, {{60, 50, Teal, "the picture"},
                {35, 50, Red, "its outline on the left"},
                {29, 50, Color::White, "beside the outline"},
                {60, 72, Red, "as much as fits above"},
                {60, 76, Color::White, "above that"},
                {83, 50, Color::White, "on the right, where there is no space"}});
}

TEST_F(MaterialTest, EveryEffectCompiles) {
  auto coin = Sprite::FromPixels(Pixels(8, 8, {255, 128, 0, 255}), "coin");
  Shader::Define({"Mask", {{"_Mask", coin}}, "return color * _Mask(Spot).a;"});
  for (auto name : {"Shine", "Sweep", "TileWipe", "ThreeTints", "Outline", "Displace", "FishEye", "HologramFx",
                    "HologramFade", "Blur", "ColorAdjustment", "Mask"}) {
    Material material(name);
    std::array<Vertex, 3> points{{{.Position = {0, 0}}, {.Position = {0, 50}}, {.Position = {50, 0}}}};
    std::array<std::uint16_t, 3> corners{0, 1, 2};
    Draw([&] {
      auto look = Brush->With(material);
      Brush->Picture({}, {0, 0, 50, 50}, *coin);
      Brush->Triangles({}, points, corners, coin.get());
    });
  }
  Shader::Define({"Broken", {}, "return nonsense;"});
  auto seen = Draw([&] {
    Material broken("Broken");
    auto look = Brush->With(broken);
    Brush->Box({}, {0, 0, 50, 50}, {.Fill = Teal});
  });
  Expect(seen, {{20, 20, Teal, "a broken effect changes nothing"}});
  // An effect above that logged a failure would raise this count. The test stops here if it is
  // wrong, as back() needs at least one line.
  ASSERT_EQ(Said.size(), 2u) << fmt::format("{}", fmt::join(Said, "\n"));
  EXPECT_EQ(Said.back(), "The material Broken can't be shown.");
}

}
