/*
 * Lays out small trees of nodes and compares the places with ones worked out by hand. The fixture
 * owns an engine and a 300 by 200 page; tests hang layouts and members below it, ask for a layout
 * and read rectangles back, measured from the parent's lower left corner with y upwards.
 */
#include "platform/frame/Engine.h"
#include "platform/layout/Fitters.h"
#include "platform/layout/GridLayout.h"
#include "platform/layout/LayoutElement.h"
#include "platform/layout/LinearLayout.h"
#include "platform/object/Node.h"
#include "platform/ui/Label.h"

namespace Platform {

struct Layouts : testing::Test {
  Engine Running;
  Node& Page = Running.Tree.Root().AddChild("Page");

  Layouts() { Page.Place.SetSize({300, 200}); }

  Node& Member(Node& parent, LayoutElement::Options wants) {
    auto& node = parent.AddChild("Member");
    node.Add<LayoutElement>(wants);
    return node;
  }
  static Rect InParent(const Node& node) {
    auto area = node.Place.Area();
    // Area() counts from the node's own origin, so the position is added and the parent's lowest
    // corner taken off.
    Vec2 low = node.Place.LocalPosition() + area.Min() - node.Parent()->Place.Area().Min();
    return {low.X, low.Y, area.Width, area.Height};
  }
};

TEST_F(Layouts, ARowSharesWhatIsLeft) {
  Page.Add<Row>(Row::Options{.Spacing = 10, .Padding = Margins::All(20), .ChildAlignment = Align::Left});
  auto& fixed = Member(Page, {.PreferredWidth = 50, .PreferredHeight = 40});
  auto& growing = Member(Page, {.FlexibleWidth = 1, .FlexibleHeight = 1});
  auto& ignored = Member(Page, {.IgnoreLayout = true, .PreferredWidth = 500});
  Layout::Update();

  // Padding takes 40 of the 300, spacing 10 and the fixed member 50, which leaves 200. The fixed
  // one is centred in height: 20 + (160 - 40) / 2 = 80.
  EXPECT_EQ(InParent(fixed), (Rect{20, 80, 50, 40}));
  EXPECT_EQ(InParent(growing), (Rect{80, 20, 200, 160}));

  Page.Place.SetSize({200, 200});  // a new size is noticed without a word
  ignored.Destroy();
  Layout::Update();
  EXPECT_EQ(InParent(growing), (Rect{80, 20, 100, 160}));

  fixed.SetActive(false);
  Layout::Update();
  // An inactive member gives up its spacing along with its width: 200 - 40 = 160.
  EXPECT_EQ(InParent(growing), (Rect{20, 20, 160, 160}));
}

TEST_F(Layouts, ATightRowShrinksItsMembersAlike) {
  Page.Add<Row>();
  auto& a = Member(Page, {.MinWidth = 100, .PreferredWidth = 200, .PreferredHeight = 10});
  auto& b = Member(Page, {.MinWidth = 100, .PreferredWidth = 300, .PreferredHeight = 10});
  Layout::Update();
  // The minimum widths take 200 of the 300. The remaining 100 is a third of the 300 wished for
  // beyond them, so a gets 100 + 100 / 3 and b gets 100 + 200 / 3.
  EXPECT_NEAR(a.Place.Size().X, 133.3f, 0.1f);
  EXPECT_NEAR(b.Place.Size().X, 166.7f, 0.1f);
}

TEST_F(Layouts, AColumnFitsWhatItHolds) {
  auto& list = Page.AddChild("List");
  list.Place.SetPivot({0.5f, 1});
  list.Add<Column>(Column::Options{.Spacing = 5});
  list.Add<ContentFitter>();
  for (int i = 0; i < 3; i++) Member(list, {.PreferredWidth = 40.0f + i, .PreferredHeight = 30});
  Layout::Update();
  // The widest member gives 42; three heights of 30 and two gaps of 5 give 100.
  EXPECT_EQ(list.Place.Size(), (Vec2{42, 100}));
  EXPECT_EQ(InParent(*list.Children()[1]), (Rect{0, 35, 41, 30}));
}

TEST_F(Layouts, AFittedPictureFollowsTheWindow) {
  auto& picture = Page.AddChild("Picture");
  picture.Add<AspectFitter>(AspectFitter::Mode::FitInParent, 2.0f);
  LayoutNow();
  // At a ratio of 2 the width is the limit here (300 / 2 = 150), and later the height (100 * 2 =
  // 200).
  EXPECT_EQ(picture.Place.Size(), (Vec2{300, 150}));
  Page.Place.SetSize({600, 100});
  LayoutNow();
  EXPECT_EQ(picture.Place.Size(), (Vec2{200, 100}));
}

TEST_F(Layouts, WhatWasHiddenLearnsItsNewPlace) {
  struct Measured : Component {
    void Created() override { MindPlace(); }
    void PlaceChanged() override { Seen = Place().Size(); }
    Vec2 Seen;
  };
  auto& panel = Page.AddChild("Panel");
  panel.Place.Fill();
  auto& measured = panel.Add<Measured>();
  Layout::Update();

  panel.SetActive(false);
  // The size changes while the panel is hidden, so it has to be told once it is back, or Seen
  // would stay at 300 by 200.
  Page.Place.SetSize({600, 100});
  Layout::Update();
  panel.SetActive(true);
  Layout::Update();
  EXPECT_EQ(measured.Seen, (Vec2{600, 100}));
}

TEST_F(Layouts, ATextGrowsWithItsLines) {
  auto& text = Page.AddChild("Text");
  text.Place.SetAnchors({{0, 1}, {1, 1}});
  text.Add<Label>("As long as two lines of the page are, but not of a wide one");
  text.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  LayoutNow();
  float high = text.Place.Size().Y;
  Page.Place.SetSize({3000, 200});
  LayoutNow();
  EXPECT_LT(text.Place.Size().Y, high);
}

TEST_F(Layouts, AGridFillsFromItsCorner) {
  using Corner = GridLayout::Corner;
  struct {
    Corner start;
    Axis axis;
    Vec2 second, last;
  } cases[] = {
      {Corner::TopLeft, Axis::Horizontal, {110, 100}, {0, 0}},
      {Corner::TopRight, Axis::Horizontal, {0, 100}, {110, 0}},
      {Corner::BottomLeft, Axis::Vertical, {0, 100}, {110, 0}},
  };
  // Two cells and a gap fill the grid exactly: 100 + 10 + 100 across, 90 + 10 + 90 up. From the
  // top right the first cell lies at {110, 100}, the second at {0, 100}, and the third opens the
  // lower row.
  for (auto& [start, axis, second, last] : cases) {
    auto& grid = Page.AddChild("Grid");
    grid.Place.SetSize({210, 190});
    grid.Add<GridLayout>(
        GridLayout::Options{.CellSize = {100, 90}, .Spacing = {10, 10}, .Start = start, .StartAxis = axis});
    for (int i = 0; i < 3; i++) grid.AddChild("Cell");
    Layout::Update();
    EXPECT_EQ(InParent(*grid.Children()[1]).Min(), second) << int(start);
    EXPECT_EQ(InParent(*grid.Children()[2]).Min(), last) << int(start);
  }
}

}
