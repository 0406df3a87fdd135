/*
 * Follows pictures from bytes, pixels or surfaces through sprites to what is drawn, including
 * broken, large and already released ones. The last tests use the atlas directly: Keep gives a
 * region a place in it, Use marks the region as seen and tells whether it still has that place,
 * and NextFrame lets unused ones grow old until their space can go to others.
 */
#include "platform/draw/gpu/Atlas.h"
#include "tests/platform/draw/DrawingTest.h"

namespace Platform {

struct SpriteTest : DrawingTest {};

TEST_F(SpriteTest, BrokenPicturesGiveAPlaceholderAndALine) {
  for (auto bytes : {"", "no picture", "<svg", "\x89PNG\r\n\x1a\n"}) {
    Said.clear();
    auto sprite = Sprite::FromBytes(bytes, "avatar");
    EXPECT_LT(sprite->Size.X, 16);
    // Said was cleared, so each input must log exactly one line.
    EXPECT_EQ(Said, std::vector<std::string>{"The picture avatar can't be read."});
  }
  EXPECT_LT(Sprite::Load("/no/such/file.png")->Size.X, 16);
}

TEST_F(SpriteTest, PicturesSurviveAFile) {
  Pixels pixels(20, 10, {128, 0, 0, 128});
  // A single other pixel in a corner would show a picture turned over or mirrored.
  pixels.At(0, 9) = {0, 128, 128, 255};
  auto path = std::filesystem::temp_directory_path() / "mirel-picture.png";
  ASSERT_TRUE(pixels.Save(path));
  std::ifstream file(path, std::ios::binary);
  std::string bytes(std::istreambuf_iterator<char>(file), {});
  std::filesystem::remove(path);
  EXPECT_EQ(Pixels::Decode(bytes)->Data, pixels.Data);
}

TEST_F(SpriteTest, SvgIsSharpAtEverySizeAndTakesATint) {
  auto icon = Sprite::FromBytes(R"(<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8" viewBox="0 0 8 8">
                                   <rect x="0" y="0" width="4" height="8" fill="currentColor"/></svg>)",
                                "half");
  EXPECT_EQ(icon->Size, (Vec2{8, 8}));
  // At ten times its size the half still ends sharply between columns 39 and 40, and currentColor
  // takes the paint.
  auto seen = Draw([&] { Brush->Picture({}, {0, 0, 80, 80}, *icon, {.Paint = Red}); });
  Expect(seen, {{39, 40, Red, "the half that is there"}, {40, 40, Color::White, "the half that isn't"}});
}

TEST_F(SpriteTest, LargePicturesAreDrawnToo) {
  auto photo = Sprite::FromPixels(Pixels(1500, 700, {255, 0, 0, 255}), "photo");
  auto seen = Draw([&] {
    Brush->Picture({0.1f, 0, 0, 0.1f}, {0, 0, 1500, 700}, *photo);
    // Teal multiplies the picture: red times (0, 0.5, 0.5) leaves nothing in any channel.
    Brush->Picture({}, {0, 0, 1500, 700}, *photo, {.Paint = Teal});
  });
  Expect(seen, {{100, 50, Color::Black, "red seen through teal"}});
}

TEST_F(SpriteTest, SurfacesBecomeSprites) {
  Surface small(10, 10);
  Sprite::Ref first;
  auto seen = Draw([&] {
    Brush->Box({}, {0, 0, 50, 50}, {.Fill = Teal});
    // Begun while another surface is being drawn; after End the painter goes on with that one.
    Brush->Begin(small);
    Brush->Box({}, {0, 0, 10, 5}, {.Fill = Red});
    Brush->End();
    first = small.AsSprite("first");
    Brush->Picture({}, {100, 0, 100, 100}, *first);
    Brush->Box({}, {50, 0, 50, 50}, {.Fill = Sand});
  });
  Expect(seen, {{20, 20, Teal, "drawn before"},
                {70, 20, Sand, "drawn after"},
                {150, 20, Red, "the picture"},
                {150, 80, Color::White, "its clear half"}});

  // A sprite keeps what the surface showed when it was made.
  small.Resize(20, 20);
  seen = Draw([&] { Brush->Picture({}, {100, 0, 100, 100}, *first); });
  Expect(seen, {{150, 20, Red, "the old picture"}});
}

TEST_F(SpriteTest, WhatWasDrawnOutlivesItsSprite) {
  auto seen = Draw([&] {
    // Each sprite may be gone at the end of its line, before the surface is finished, yet its
    // pixels must still arrive there.
    Brush->Picture({}, {0, 0, 50, 50}, *Sprite::FromPixels(Pixels(9, 9, {255, 0, 0, 255}), "first"));
    Brush->Picture({}, {50, 0, 50, 50}, *Sprite::FromPixels(Pixels(9, 9, {0, 128, 128, 255}), "second"));
    Brush->Picture({}, {100, 0, 100, 100}, *Sprite::FromPixels(Pixels(800, 800, {255, 0, 0, 255}), "large"));
  });
  Expect(seen, {{25, 25, Red, "the first"}, {75, 25, Teal, "the second"}, {150, 50, Red, "a large one"}});
}

TEST_F(SpriteTest, BlurMixesFromTheLowerLeft) {
  Pixels dot(20, 20);
  dot.At(10, 10) = {160, 160, 160, 160};
  // Each result is the mean of 4 by 4 samples, so the dot gives 160 / 16 = 10. It reaches pixels
  // 8, 10, 12 and 14 on each axis: 13 falls between the samples and 16 beyond them.
  auto blurred = dot.Blurred(8, 4);  // from 4 below to 2 above, every second pixel
  for (auto [x, y, part] : {std::array{14, 14, 10}, {8, 8, 10}, {13, 14, 0}, {16, 10, 0}}) {
    EXPECT_EQ(blurred.At(x, y)[3], part) << x << ", " << y;
  }
  EXPECT_EQ(dot.Blurred(3, 0).At(10, 10)[3], 0);
}

TEST_F(SpriteTest, AtlasReusesWhatIsNotSeenAnyMore) {
  Atlas atlas;
  std::vector<std::unique_ptr<Region>> regions;
  auto fill = [&](int count) {
    for (int i = 0; i < count; ++i) {
      regions.push_back(std::make_unique<Region>());
      EXPECT_TRUE(atlas.Keep(*regions.back(), Pixels(100, 100 + i % 5)));
    }
  };
  fill(95);
  EXPECT_EQ(atlas.Pages()->Layers, 8);
  for (int i = 0; i < 200; ++i) atlas.NextFrame();
  // Only region 0 is seen again after 200 frames; the places of the others are free to be taken.
  atlas.Use(*regions[0]);
  fill(180);
  EXPECT_LE(atlas.Pages()->Layers, 16);
  EXPECT_TRUE(atlas.Use(*regions[0]));
  EXPECT_FALSE(atlas.Use(*regions[1]));

  // Regions give up their place when they are destroyed.
  regions.clear();
  EXPECT_EQ(atlas.Pictures(), 0);
}

// Of the letters that come in each frame one stays, so that soon no page is without any.
TEST_F(SpriteTest, AtlasGathersWhatIsStillSeen) {
  Atlas atlas;
  std::vector<std::unique_ptr<Region>> seen, past;
  auto keep = [&](auto& list, int width, int height) {
    list.push_back(std::make_unique<Region>());
    EXPECT_TRUE(atlas.Keep(*list.back(), Pixels(width, height)));
  };
  for (int frame = 0; frame < 300; ++frame) {
    atlas.NextFrame();
    for (auto& letter : seen)
      if (!atlas.Use(*letter)) EXPECT_TRUE(atlas.Keep(*letter, Pixels(letter->Width, letter->Height)));
    for (int i = 0; i < 20; ++i) keep(past, 14 + i, 16 + i);
    keep(seen, 14, 16 + frame % 20);
    keep(past, 180, 180);
  }
  // 6300 past pictures and 300 seen letters have gone in by now, and 4 layers must have been
  // enough.
  EXPECT_EQ(atlas.Pages()->Layers, 4);
}

TEST_F(SpriteTest, AFullAtlasSaysSo) {
  Atlas atlas;
  std::vector<std::unique_ptr<Region>> regions;
  for (int i = 0; i < 65; ++i) {
    regions.push_back(std::make_unique<Region>());
    // Exactly 64 pictures of this size fit; the next is refused with one logged line.
    EXPECT_EQ(atlas.Keep(*regions.back(), Pixels(512, 512)), i < 64);
  }
  EXPECT_EQ(Said.size(), 1u);
}

}
