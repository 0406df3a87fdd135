/*
 * Plays pointer and keyboard input to single widgets and checks their values, positions and
 * events. The fixture puts a canvas and a camera into an engine; tests add boxed areas, pull a
 * finger across them and step frames at 60 a second. Several tests also check that a widget at
 * rest lets the engine go idle.
 */
#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/TrailRenderer.h"
#include "platform/ui/Box.h"
#include "platform/ui/Button.h"
#include "platform/ui/ScrollView.h"
#include "platform/ui/Slider.h"
#include "platform/ui/TextField.h"
#include "platform/ui/Toggle.h"

namespace Platform {

struct Widgets : testing::Test {
  Engine Running;
  Node& Sheet = Running.Tree.Root().AddChild("Sheet");

  Widgets() {
    Running.Tree.Root().AddChild("Camera").Add<Camera>();
    Sheet.Add<Canvas>();
  }
  Node& Area(Node& parent, Vec2 size) {
    auto& node = parent.AddChild("Area");
    node.Place.SetSize(size);
    node.Add<Box>();
    return node;
  }
  void Frames(int count) {
    while (count--) Running.Frame(1.0f / 60);
  }
  // One move and one frame for each step, the last move landing exactly on the end point, so the
  // speed is the distance divided by the frames.
  void Pull(Vec2 from, Vec2 to, int frames) {
    Running.Input.Press(1, PointerDevice::Touch, from);
    for (int i = 1; i <= frames; i++) {
      Running.Input.Move(1, PointerDevice::Touch, Lerp(from, to, float(i) / frames));
      Frames(1);
    }
    Running.Input.Release(1, PointerDevice::Touch, to);
  }
};

TEST_F(Widgets, AListIsDraggedThrownAndComesBack) {
  auto& window = Area(Sheet, {400, 500});
  auto& content = Area(window, {400, 2000});
  content.Place.SetAnchors(Anchors::At(0.5f, 1));
  content.Place.SetPivot({0.5f, 1});
  auto& scroll = window.Add<ScrollView>(content, window);
  int clicks = 0;
  content.Add<Button>().OnClick.Subscribe([&] { clicks++; });
  Frames(2);
  // 1 is the top of the list and 0 its bottom.
  EXPECT_EQ(scroll.NormalizedPosition().Y, 1);
  EXPECT_LT(Running.Idle(), 0);  // at rest it wants nothing

  Pull({300, 400}, {300, 700}, 10);
  float released = content.Place.AnchoredPosition().Y;
  // One step of the pull is 300 / 10 = 30, so the list may lag behind the finger by about one.
  EXPECT_NEAR(released, 300, 31);
  EXPECT_EQ(clicks, 0);
  Frames(300);
  // Let go in motion, the list has to coast on by itself.
  EXPECT_GT(content.Place.AnchoredPosition().Y, released + 50);
  EXPECT_LT(Running.Idle(), 0);

  scroll.SetNormalizedPosition({0, 0});
  // The farthest resting place is the content's height less the window's: 2000 - 500 = 1500.
  EXPECT_NEAR(content.Place.AnchoredPosition().Y, 1500, 0.5f);
  Pull({300, 400}, {300, 800}, 3);
  // Pulled beyond the end, it stays there only while held; two seconds later it has to be back.
  EXPECT_GT(content.Place.AnchoredPosition().Y, 1550);
  Frames(120);
  EXPECT_NEAR(content.Place.AnchoredPosition().Y, 1500, 0.5f);
}

TEST_F(Widgets, AListStaysInItsWindow) {
  auto& window = Area(Sheet, {400, 500});
  auto& content = Area(window, {400, 2000});
  content.Place.SetAnchors(Anchors::At(0.5f, 1));
  content.Place.SetPivot({0.5f, 1});
  auto& scroll = window.Add<ScrollView>(content, window);
  Frames(2);
  scroll.SetNormalizedPosition({0, 0});
  Frames(2);
  ASSERT_LT(Running.Idle(), 0);
  content.Place.SetSize({400, 1000});  // most rows were taken away
  Frames(120);
  // The list was at rest, so the new size itself has to wake it. Its end is now at 1000 - 500 =
  // 500.
  EXPECT_NEAR(content.Place.AnchoredPosition().Y, 500, 0.5f);
  EXPECT_LT(Running.Idle(), 0);

  auto& input = Running.Input;
  float before = content.Place.AnchoredPosition().Y;
  input.Press(1, PointerDevice::Touch, {300, 600});
  input.Move(1, PointerDevice::Touch, {300, 580});
  input.Press(2, PointerDevice::Touch, {300, 400});
  input.Move(2, PointerDevice::Touch, {300, 380});
  input.Move(1, PointerDevice::Touch, {300, 579});
  // The first finger goes down by 21 in all. The two are about 200 apart, so mixing them up would
  // miss by far more than 25.
  EXPECT_NEAR(content.Place.AnchoredPosition().Y, before - 20, 25) << "a second finger makes it jump";
}

TEST_F(Widgets, WhatWasLiftedLiesDownAgain) {
  auto& part = Area(Sheet, {10, 10});
  auto& lifted = part.Add<Canvas>(5);
  lifted.OverrideSorting(true);
  Canvas::InOrder();
  EXPECT_TRUE(part.DrawnApart);
  // No second InOrder() follows, so the flag has to be cleared without one.
  lifted.Destroy();
  EXPECT_FALSE(part.DrawnApart);
}

TEST_F(Widgets, ATrailAtRestLetsTheProgramSleep) {
  auto& comet = Area(Sheet, {10, 10});
  comet.Add<TrailRenderer>();
  Frames(3);
  EXPECT_LT(Running.Idle(), 0);
  comet.Place.SetAnchoredPosition({100, 0});
  Frames(2);
  EXPECT_TRUE(comet.Find<TrailRenderer>()->Band.IsAlive());
  // One second later the trail must have stopped asking for frames.
  Frames(60);
  EXPECT_LT(Running.Idle(), 0);
}

TEST_F(Widgets, OneToggleOfAGroupIsOn) {
  auto& group = Sheet.Add<ToggleGroup>();
  std::string heard;
  std::vector<Toggle*> toggles;
  for (char name : {'a', 'b'}) {
    toggles.push_back(&Area(Sheet, {10, 10}).Add<Toggle>(name == 'a'));
    // Subscribed before joining the group, so a change caused by joining would be heard. The name
    // is copied, as the loop variable is gone when the click comes.
    toggles.back()->OnValueChanged.Subscribe([&heard, name](bool on) { heard += {name, on ? '+' : '-'}; });
    group.Add(*toggles.back());
  }
  toggles[1]->Click({});
  // A click on the one that is on leaves it on, and nothing is heard.
  toggles[1]->Click({});
  EXPECT_EQ(heard, "a-b+");
  EXPECT_EQ(group.Selected(), toggles[1]);
}

TEST_F(Widgets, ASliderFollowsThePointer) {
  auto& slider = Area(Sheet, {200, 40}).Add<Slider>();
  slider.SetMax(50);
  Pull({250, 540}, {350, 540}, 4);
  // The slider reaches from 200 to 400, so 350 is three quarters of the way: 0.75 * 50 = 37.5.
  // Past its end the value stops at the maximum.
  EXPECT_NEAR(slider.Value(), 37.5f, 0.1f);
  Pull({250, 540}, {900, 540}, 4);
  EXPECT_EQ(slider.Value(), 50);
}

TEST_F(Widgets, ATextFieldTakesWhatIsTyped) {
  auto& node = Area(Sheet, {300, 40});
  auto& field = node.Add<TextField>(node.AddChild("Text").Add<Label>());
  field.CharacterLimit = 6;
  auto& input = Running.Input;
  field.Select();
  input.Type("çay <b>");
  // The limit counts characters, not bytes: ç is one, though it takes two bytes in UTF-8. The
  // seventh, >, is dropped.
  EXPECT_EQ(field.Text(), "çay <b");
  input.KeyDown({Key::Backspace});
  input.KeyDown({Key::Home});
  input.KeyDown({Key::Delete});
  input.Type("k");
  // Backspace took the b, Delete at the start took the ç, and k went in before the rest.
  EXPECT_EQ(field.Text(), "kay <");

  KeyPress selectAll{.Which = Key::A, .Control = true};
  input.KeyDown(selectAll);
  // Six letters fit only because the selected text goes first.
  input.Type("longer");
  EXPECT_EQ(field.Text(), "longer");
  input.KeyDown(selectAll);
  input.KeyDown({Key::Left});
  input.KeyDown({Key::Backspace});
  // Left steps back from the end of the selection, not to its start, so Backspace takes the e.
  EXPECT_EQ(field.Text(), "longr");
  input.KeyDown(selectAll);
  input.KeyDown({.Which = Key::X, .Control = true});
  EXPECT_EQ(field.Text(), "");
  input.KeyDown({.Which = Key::V, .Control = true});
  EXPECT_EQ(field.Text(), "longr");
  input.KeyDown(selectAll);
  input.KeyDown({Key::Delete});
  EXPECT_EQ(field.Text(), "");

  node.SetActive(false);
  input.Type("x");
  // Typing must not reach a hidden field.
  EXPECT_EQ(field.Text(), "");

  node.SetActive(true);
  // A pull to the same point is a tap. The field reaches from 520 to 560 in height, so 540 hits it
  // and 900 below misses.
  Pull({300, 540}, {300, 540}, 1);
  EXPECT_TRUE(field.HasFocus());
  Pull({300, 900}, {300, 900}, 1);
  EXPECT_FALSE(field.HasFocus());
}

}
