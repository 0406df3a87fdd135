/*
 * Draws boxes, clips, pictures and letters and checks pixels close to their edges, where a small
 * shift would show. Rectangles are given as left, bottom, width and height. Clips and fades apply
 * while the objects returned for them live and so end with their block. Some tests look at the
 * painter's own counts and state as well as at pixels.
 */
#include "tests/platform/draw/DrawingTest.h"

namespace Platform {

struct PainterTest : DrawingTest {
  // How much ink lies in a rectangle.
  static float Ink(const Pixels& seen, int left, int bottom, int right, int top) {
    // Green is 0 in both red and black ink and 1 on white paper, so both colors count alike. Right
    // and top are not included.
    float ink = 0;
    for (int y = bottom; y < top; ++y) {
      for (int x = left; x < right; ++x) ink += 1 - seen.ColorAt(x, y).G;
    }
    return ink;
  }

  std::vector<PlacedGlyph> Write(std::string_view letters, float size, Vec2 pen) {
    std::vector<PlacedGlyph> glyphs;
    for (char letter : letters) {
      glyphs.push_back({Font.get(), Font->GlyphOf(char32_t(letter)), size, pen});
      pen.X += size * 0.7f;
    }
    return glyphs;
  }

  std::shared_ptr<Face> Font = Face::Load("/usr/share/fonts/truetype/manrope/Manrope-Bold.ttf");
};

TEST_F(PainterTest, BoxHasCornersBorderAndLip) {
  // The box covers x 20 to 120 and y 20 to 80. The border takes the outer 4 pixels inside it, up
  // to x 24, and the lip hangs 8 pixels below, down to y 12.
  auto seen = Draw(
      [] { Brush->Box({}, {20, 20, 100, 60}, {.Radius = 16, .Fill = Teal, .Border = {4, Sand}, .Lip = {8, Dark}}); });
  Expect(seen, {{21, 78, Color::White, "outside of the rounded corner"},
                {70, 50, Teal, "the face"},
                {23, 50, Sand, "the border"},
                {24, 50, Teal, "inside of the border"},
                {70, 12, Dark, "the lip"},
                {70, 11, Color::White, "below the lip"}});
}

TEST_F(PainterTest, BoxStaysSharpBetweenPixels) {
  // The left edge falls on 10 * 1.8 + 0.3 = 18.3. It has to be moved to 18; otherwise column 18
  // would be a mix of red and white.
  auto seen = Draw([] { Brush->Box({1.8f, 0, 0, 1.8f, 0.3f, 0.3f}, {10, 10, 40, 20}, {.Fill = Red}); });
  Expect(seen, {{17, 30, Color::White, "left of it"}, {18, 30, Red, "its first column"}});
}

TEST_F(PainterTest, ShadowsAndRingsLieWhereTheyAreTold) {
  auto seen = Draw([] {
    Brush->Box({}, {20, 20, 40, 40}, {.Fill = Teal, .Shadow = {{10, 0}, 0, Dark}});
    // The 1 puts the border outside of the box, at y 14 to 20 and 60 to 66, so the fill reaches
    // its edge.
    Brush->Box({}, {100, 20, 40, 40}, {.Fill = Teal, .Border = {6, Tint::Upwards(Red, Sand), 1}});
    // Moved down by 10, the inner shadow darkens the upper rows from y 50 to 60.
    Brush->Box({}, {150, 20, 40, 40}, {.Fill = Color::White, .InnerShadow = {{0, -10}, 0, Dark}});
  });
  Expect(seen, {{65, 40, Dark, "the shadow"},
                {15, 40, Color::White, "where no shadow falls"},
                {120, 15, Red, "the lower border"},
                {120, 64, Sand, "the upper border"},
                {101, 40, Teal, "the fill, untouched by a border outside of it"},
                {170, 55, Dark, "the inner shadow"},
                {170, 40, Color::White, "the light"}});
}

TEST_F(PainterTest, ClipsNestAndTurn) {
  auto seen = Draw([] {
    auto outer = Brush->Clip({}, {20, 20, 100, 60}, 20);
    Brush->Box({}, {0, 0, 200, 100}, {.Fill = Sand});
    {
      // Turned by 45 degrees, the square of 40 reaches 28.3 from its center. So (70, 75) lies
      // inside, while (52, 68), 18 away along both axes, is outside.
      auto inner = Brush->Clip(Matrix::Of({70, 50}, 45, {1, 1}), {-20, -20, 40, 40});
      Brush->Box({}, {0, 0, 200, 100}, {.Fill = Teal});
    }
    // The turned clip has ended; this one and the outer leave x 100 to 120.
    auto sharp = Brush->Clip({}, {100, 0, 100, 100});
    Brush->Box({}, {0, 40, 200, 20}, {.Fill = Red});
  });
  Expect(seen, {{22, 78, Color::White, "the rounded corner"},
                {22, 50, Sand, "inside of the outer clip"},
                {70, 75, Teal, "the turned clip's tip"},
                {52, 68, Sand, "beside the tip"},
                {99, 50, Sand, "left of the sharp clip"},
                {100, 50, Red, "inside of both"},
                {121, 50, Color::White, "outside of the outer one"}});
}

TEST_F(PainterTest, NineSlicesKeepTheirCorners) {
  Pixels framed(12, 12, {255, 0, 0, 255});
  for (int y = 4; y < 8; ++y) {
    for (int x = 4; x < 8; ++x) framed.At(x, y) = {0, 128, 128, 255};
  }
  auto sprite = *Sprite::FromPixels(framed, "framed");
  sprite.Border = {4, 4, 4, 4};

  auto seen = Draw([&] {
    // The scale makes the border 8 pixels wide, from x 10 to 18. At 16 it is red only because of
    // that.
    Brush->Picture({}, {10, 10, 80, 80}, sprite, {.Type = PictureType::Sliced, .Scale = 2});
    Brush->Picture({}, {100, 10, 80, 80}, sprite, {.Type = PictureType::Sliced, .Center = false});
  });
  Expect(seen, {{16, 50, Red, "the border"},
                {30, 50, Teal, "the middle"},
                {102, 50, Red, "the frame"},
                {140, 50, Color::White, "the missing middle"}});
}

TEST_F(PainterTest, PicturesFillUpAndAround) {
  auto red = Sprite::FromPixels(Pixels(4, 4, {255, 0, 0, 255}), "red");
  auto seen = Draw([&] {
    Brush->Picture({}, {0, 0, 80, 80}, *red, {.Type = PictureType::Filled, .Way = FillWay::Upwards, .Amount = 0.5f});
    // Without a way the filling turns clockwise from the top: a quarter covers the upper right.
    Brush->Picture({}, {100, 0, 80, 80}, *red, {.Type = PictureType::Filled, .Amount = 0.25f});
    Brush->Picture({}, {180, 0, 20, 20}, *red, {.Type = PictureType::Filled, .Amount = std::nanf("")});
  });
  Expect(seen, {{40, 39, Red, "below half"},
                {40, 40, Color::White, "above half"},
                {150, 60, Red, "the first quarter"},
                {130, 60, Color::White, "the last quarter"},
                {150, 20, Color::White, "the second quarter"},
                {190, 10, Color::White, "an amount that is no number"}});
}

TEST_F(PainterTest, LettersAreSharpAndTakeTheirColors) {
  std::array colors{Red, Color::Black};
  auto seen = Draw([&] { Brush->Glyphs({}, Write("II", 60, {20.3f, 20.4f}), colors); });
  Expect(seen, {{30, 19, Color::White, "under the base line"}});
  // A stroke as full one pixel above the base line as in its middle shows that the letter isn't
  // smeared across rows.
  EXPECT_EQ(seen.ColorAt(30, 40).Hex(), seen.ColorAt(30, 21).Hex()) << "an upright stroke";
  EXPECT_GT(Ink(seen, 20, 20, 40, 65), 100);
  EXPECT_EQ(seen.ColorAt(72, 40).R, seen.ColorAt(72, 40).G) << "the second letter is black";
}

TEST_F(PainterTest, LettersAreStretchedWithTheirLine) {
  auto ink = [&](Vec2 scale) {
    return Ink(Draw([&] { Brush->Glyphs(Matrix::Of({}, 0, scale), Write("HH", 30, {5, 5}), Color::Black); }), 0, 0, 200,
               100);
  };
  float once = ink({1, 1});
  // A letter stretched to double along one axis covers twice the area, give or take 5 percent.
  EXPECT_NEAR(ink({2, 1}) / once, 2, 0.1f);
  EXPECT_NEAR(ink({1, 2}) / once, 2, 0.1f);
}

// Otherwise every frame of a growing dialog would fill the atlas with letters nobody sees again.
TEST_F(PainterTest, GrowingTextIsDrawnOnceMoreWhenItStops) {
  auto write = [&](float zoom) {
    return Draw([&] { Brush->Glyphs(Matrix::Of({}, 0, {zoom, zoom}), Write("A", 30, {10, 10}), Color::Black); });
  };
  auto still = write(1);
  EXPECT_FALSE(Brush->Unsettled());
  write(1.5f);
  EXPECT_FALSE(Brush->Unsettled()) << "one jump is not a movement";
  // Five sizes in a row, from 1.45 to 1.25, count as a movement.
  for (int i = 1; i < 6; ++i) write(1.5f - float(i) * 0.05f);
  EXPECT_TRUE(Brush->Unsettled());
  for (int i = 0; i < 2; ++i) write(1.25f);
  EXPECT_FALSE(Brush->Unsettled());
  EXPECT_EQ(write(1).Data, still.Data);
}

TEST_F(PainterTest, DrawsMuchInFewCalls) {
  auto coin = Sprite::FromPixels(Pixels(8, 8, {255, 0, 0, 255}), "coin");
  Draw([&] {
    auto list = Brush->Clip({}, {10, 10, 180, 80});
    for (int i = 0; i < 200; ++i) {
      auto place = Matrix::Of({float(i % 20) * 10, float(i / 20) * 10}, 0, {1, 1});
      Brush->Box(place, {0, 0, 8, 8}, {.Radius = 2, .Fill = Teal});
      Brush->Picture(place, {1, 1, 6, 6}, *coin);
      Brush->Glyphs(place, Write("a", 8, {}), Color::Black);
    }
  });
  // Boxes, pictures and letters alternate 200 times and still have to share one call.
  EXPECT_EQ(Brush->Count().Calls, 1);
  EXPECT_GT(Brush->Count().Items, 400);
}

TEST_F(PainterTest, ScopesEndWithTheirBlock) {
  auto seen = Draw([&] {
    {
      auto fade = Brush->Fade(0.5f);
      // Half of a half leaves a quarter of black, so white drops to 0.75.
      auto more = Brush->Fade(0.5f);
      Brush->Box({}, {0, 0, 50, 50}, {.Fill = Color::Black});
    }
    Brush->Box({}, {50, 0, 50, 50}, {.Fill = Color::Black});
  });
  Expect(seen, {{20, 20, {0.75f, 0.75f, 0.75f}, "faded twice"}, {70, 20, Color::Black, "not faded"}});
}

TEST_F(PainterTest, MoreClipsThanTheCardKnowsStillClip) {
  auto seen = Draw([] {
    for (int i = 0; i < 600; ++i) {
      // The 600 clips go over the same 200 places three times. The last, number 599, lies at x 190
      // and y 90 and is 9 wide, so column 199 stays white.
      auto round = Brush->Clip({}, {float(i % 20) * 10, float(i / 20 % 10) * 10, 9, 9}, 4);
      Brush->Box({}, {0, 0, 200, 100}, {.Fill = Red});
    }
  });
  Expect(
      seen,
      {{194, 94, Red, "the last clip"}, {199, 94, Color::White, "between two"}, {190, 90, Color::White, "a corner"}});
}

}
