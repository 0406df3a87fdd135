/*
 * Draws small scenes into a hidden window and reads single pixels back to see what is on top at a
 * point. The first test also counts pictures, to show that a scene at rest is not drawn again and
 * again. The second compares drawing and hit testing beside the canvas's column in a wide window.
 */
#include "platform/draw/Painter.h"
#include "platform/draw/Screen.h"
#include "platform/frame/Engine.h"
#include "platform/input/HitTest.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Box.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Icons.h"
#include "platform/ui/Image.h"
#include "platform/ui/Label.h"

namespace Platform {

TEST(Picture, ShowsWhatTheTreeHolds) {
  Engine engine(Screen::Open({.Width = 300, .Height = 540, .Hidden = true}));
  ASSERT_TRUE(engine.Screen);
  auto& root = engine.Tree.Root();
  root.AddChild("Camera").Add<Camera>().Ground = *Color::Parse("#F7F3EA");
  auto& sheet = root.AddChild("Sheet");
  sheet.Add<Canvas>();

  auto& card = sheet.AddChild("Card");
  card.Place.SetSize({400, 300});
  card.Add<Box>(BoxStyle{.Radius = 20,
                         .Fill = Color::White,
                         .Border = {.Width = 2, .Paint = *Color::Parse("#E4DCCB")},
                         .Lip = {.Height = 5, .Paint = *Color::Parse("#D9CFBA")}});
  auto& title = card.AddChild("Title");
  title.Place.Fill(20);
  title.Add<Label>("Crossword",
                   TextStyle{.Weight = 800, .Color = *Color::Parse("#20263A"), .Size = 36, .Align = Alignment::Center});
  Icons::LookIn(ASSETS "/design/icons");
  auto& icon = card.AddChild("Icon");
  icon.Place.SetAnchors(Anchors::At(0.5f, 1));
  icon.Place.SetSize({64, 64});
  icon.Add<Image>(Icons::Get("crossword"));

  engine.Frame(0.016f);
  auto picture = engine.Screen->Read();
  // Setting PICTURE to a path keeps the drawn frame for a look by eye.
  if (auto* file = std::getenv("PICTURE")) picture.Save(file);
  EXPECT_EQ(picture.ColorAt(5, 5).Hex(), "#F7F3EAFF");
  EXPECT_EQ(picture.ColorAt(150, 220).Hex(), "#FFFFFFFF");

  card.Add<CanvasGroup>().SetAlpha(0);
  engine.Frame(0.016f);
  // At alpha 0 the card's fill is gone, and the ground shows through at the same point.
  EXPECT_EQ(engine.Screen->Read().ColorAt(150, 220).Hex(), "#F7F3EAFF");

  // Taken before the engine settles, so pictures drawn while settling count towards the one that
  // is allowed.
  int drawn = engine.PicturesDrawn;
  while (engine.Pen->Unsettled()) engine.Frame(0.016f);
  for (int i = 0; i < 5; i++) engine.Frame(0.016f);
  EXPECT_LE(engine.PicturesDrawn - drawn, 1);
  // A negative Idle() means that no further frame is wanted.
  EXPECT_LT(engine.Idle(), 0);
}

TEST(Picture, OnlyABackdropGoesOnBesideTheColumn) {
  Engine engine(Screen::Open({.Width = 601, .Height = 270, .Hidden = true}));
  auto& root = engine.Tree.Root();
  root.AddChild("Camera").Add<Camera>().Ground = Color::White;
  auto& sheet = root.AddChild("Sheet");
  sheet.Add<Canvas>();
  auto& scrim = sheet.AddChild("Scrim");
  scrim.Place.Fill();
  scrim.Add<Box>(BoxStyle{.Fill = Color::Black});
  scrim.Add<CanvasGroup>().SetAlpha(0.5f);
  auto& strip = sheet.AddChild("Strip");
  // Far wider than the window, so it would reach both sides if nothing cut it off.
  strip.Place.SetSize({9000, 100});
  strip.Add<Box>(BoxStyle{.Fill = Color::Black});

  engine.Frame(0.016f);
  auto picture = engine.Screen->Read();
  auto dimmed = picture.ColorAt(300, 5).Hex();
  EXPECT_NE(dimmed, "#FFFFFFFF");
  // This row is clear of the strip, so a seam or an undimmed edge would show as a second colour.
  for (int x = 0; x < 601; x++) ASSERT_EQ(picture.ColorAt(x, 5).Hex(), dimmed) << x;
  // The strip's middle row, but beside the column: the strip is cut off there and the scrim shows.
  EXPECT_EQ(picture.ColorAt(5, 135).Hex(), dimmed);
  EXPECT_EQ(TopmostAt({5, 5}), &scrim);
  // The strip does not answer here, and neither does the scrim behind it.
  EXPECT_EQ(TopmostAt({5, 135}), nullptr);
}

}
