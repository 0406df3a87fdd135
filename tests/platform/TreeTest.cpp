/*
 * Changes the tree from inside its own callbacks and checks that nodes and components still start,
 * run and end once and in order. Hooked forwards component events to functions a test sets, so a
 * test can act in the middle of a start or a destruction.
 */
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/layout/LinearLayout.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

struct Hooked : Component {
  std::function<void()> OnStarted, OnFrame, OnDisabled, OnDestroyed;

  void Started() override { Call(OnStarted); }
  void EachFrame() override { Call(OnFrame); }
  void Disabled() override { Call(OnDisabled); }
  void Destroyed() override { Call(OnDestroyed); }
  using Component::WantFrames;

private:
  // A hook left unset is skipped, since calling an empty std::function throws.
  static void Call(const std::function<void()>& hook) {
    if (hook) hook();
  }
};

}

struct Tree : testing::Test {
  Engine Running;
  Node& Root = Running.Tree.Root();
};

TEST_F(Tree, WhoeverHearsOfItsEndMayEndMore) {
  auto& list = Root.AddChild("List");
  list.AddChild("Row");
  auto& part = list.Add<Hooked>();
  int ends = 0;
  // Runs in the middle of the list's own destruction. Ending it again must not bring a second
  // call, and the late child must not ask for frames.
  part.OnDestroyed = [&] {
    ends++;
    list.DestroyChildren();
    list.Destroy();
    list.AddChild("Late").Add<Hooked>();
  };
  list.Destroy();
  EXPECT_EQ(ends, 1);
  EXPECT_TRUE(Root.Children().empty());

  auto& alone = Root.Add<Hooked>();
  // Destroying disables first, so this calls Destroy() from within itself; the end is still told
  // once, taking ends from 1 to 2.
  alone.OnDisabled = [&] { alone.Destroy(); };
  alone.OnDestroyed = [&] { ends++; };
  alone.Destroy();
  EXPECT_EQ(ends, 2);

  for (int i = 0; i < 3; i++) Running.Frame(0.1f);
  EXPECT_LT(Running.Idle(), 0) << "nothing that is gone wants frames";
}

TEST_F(Tree, AFrameIsOneFrameHoweverItWasAskedFor) {
  auto& part = Root.Add<Hooked>();
  int frames = 0;
  // Frames are refused and wanted again during the start, yet three frames must give three calls,
  // not four.
  part.OnStarted = [&] {
    part.WantFrames(false);
    part.WantFrames(true);
  };
  part.OnFrame = [&] { frames++; };
  for (int i = 0; i < 3; i++) Running.Frame(0.1f);
  EXPECT_EQ(frames, 3);
}

TEST_F(Tree, NothingIsSeenBeforeItHasStarted) {
  bool started = false, seen = false;
  auto bring = [&](this auto) -> Task<> {
    co_await NextFrame();
    // Added in mid-frame, it has to start before that same frame ends.
    Root.Add<Hooked>().OnStarted = [&] { started = true; };
    co_await EndOfFrame();
    seen = started;
  };
  bring().Detach();
  for (int i = 0; i < 2; i++) Running.Frame(0.1f);
  EXPECT_TRUE(seen);
}

TEST_F(Tree, ARowClosesUpWhenAMemberMovesAway) {
  auto& row = Root.AddChild("Row");
  row.Add<Row>(Row::Options{.ControlWidth = false});
  auto &first = row.AddChild("First"), &second = row.AddChild("Second");
  for (auto* node : {&first, &second}) node->Place.SetSize({50, 10});
  LayoutNow();
  // Members keep their width of 50 and are placed by their centre: 50 + 25 = 75, then 25 once the
  // first has left.
  EXPECT_EQ(second.Place.AnchoredPosition().X, 75);

  first.MoveTo(Root);
  LayoutNow();
  EXPECT_EQ(second.Place.AnchoredPosition().X, 25);
}

TEST_F(Tree, WhatIsBuiltMayMoveElsewhere) {
  auto& part = Root.AddChild("Page");
  Node* moved = nullptr;
  part.BuildBelow([&] {
    moved = &part.AddChild("Part");
    // It leaves the part being built, so it has to be active at once, not when the building ends.
    moved->MoveTo(Root);
    EXPECT_TRUE(moved->IsActive());
  });
  EXPECT_TRUE(moved->IsActive());
}

}
