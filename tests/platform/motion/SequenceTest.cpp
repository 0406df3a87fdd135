/*
 * Builds sequences of moves, waits, calls and other sequences, and checks their order, length and
 * final values. The same cases run with short and long frames, because a long frame may cover
 * several steps at once. Letters in Heard show that each callback came as often as it should.
 */
#include "tests/platform/motion/Motions.h"

namespace Platform {

struct Sequences : Motions {
  Motion MoveX(float to, float seconds) { return Animate(Card).AnchoredX(to, seconds).With(Ease::Linear); }
  Motion Grow(float to, float seconds) { return Animate(Card).Scale(to, seconds).With(Ease::Linear); }
  Sequence New() { return Sequence(Card); }
};

// However long the frames are, everything happens once and in order.
TEST_F(Sequences, PlayTheirPartsInOrder) {
  // "together" takes 0.6 s: the joined part starts with the move at 0.1, waits another 0.1 and
  // grows for 0.4. A delay on a loop counts once, so 0.2 + 2 * 0.1 gives 0.4. Going there and back
  // four times, the call is heard only on the two ways there. An endless loop without length runs
  // once, as it could never fill a frame. A destroyed part keeps its time but stays silent.
  struct {
    const char* name;
    std::function<Motion()> make;
    double seconds;
    const char* heard;
    float x, scale;
  } cases[] = {
      {"empty", [&] { return New(); }, 0, "sck", 0, 1},
      {"only calls", [&] { return New().Call(Say('1')).Call(Say('2')); }, 0, "s12ck", 0, 1},
      {"one after another",
       [&] { return New().Append(MoveX(4, 0.2f)).Call(Say('1')).Append(MoveX(3, 0.2f)).Call(Say('2')); }, 0.4, "s12ck",
       3, 1},
      {"together",
       [&] { return New().Wait(0.1f).Append(MoveX(4, 0.2f)).Join(Grow(2, 0.4f).After(0.1f)).Call(Say('1')); }, 0.6,
       "s1ck", 4, 2},
      {"by the clock",
       [&] { return New().Insert(0.3, Say('3')).Insert(0.1, Say('1')).Insert(0.2, MoveX(1, 0.2f).OnStart(Say('2'))); },
       0.4, "s123ck", 1, 1},
      {"told last wins", [&] { return New().Insert(0, MoveX(1, 0.3f)).Insert(0, MoveX(2, 0.3f)); }, 0.3, "sck", 2, 1},
      {"a sequence in it",
       [&] { return New().Append(New().Append(MoveX(1, 0.1f)).Call(Say('i')).After(0.2f)).Call(Say('o')); }, 0.3,
       "siock", 1, 1},
      {"loops in it", [&] { return New().Append(New().Wait(0.05f).Call(Say('i')).Loop(4)).Call(Say('o')); }, 0.2,
       "siiiiock", 0, 1},
      {"loops with a delay", [&] { return New().Append(MoveX(1, 0.1f)).Call(Say('1')).Loop(2).After(0.2f); }, 0.4,
       "s11ck", 1, 1},
      {"no loops at all", [&] { return New().Append(MoveX(1, 0.1f)).Call(Say('1')).Loop(0); }, 0, "sck", 0, 1},
      {"endless nothing", [&] { return New().Call(Say('1')).Loop(); }, 0, "s1ck", 0, 1},
      {"there and back", [&] { return New().Append(MoveX(1, 0.1f)).Call(Say('1')).Loop(4).BackAndForth(); }, 0.4,
       "s11ck", 0, 1},
      {"a part that is gone",
       [&] {
         auto& other = Running.Tree.Root().AddChild("Other");
         auto all = New().Append(Animate(other).Scale(2, 0.2f).OnComplete(Say('x'))).Append(MoveX(1, 0.1f));
         other.Destroy();
         return all;
       },
       0.3, "sck", 1, 1},
      {"unevenly",
       [&] { return New().Append(MoveX(4, 0.2f)).Call(Say('1')).Append(MoveX(2, 0.2f)).With(Ease::OutBack); }, 0.4,
       "s1ck", 2, 1},
  };
  for (float frame : {0.002f, 0.1f})
    for (auto& c : cases) {
      SCOPED_TRACE(c.name);
      Heard.clear();
      Spot.SetAnchoredPosition({});
      Spot.SetScale(1);
      auto all = c.make().OnStart(Say('s')).OnComplete(Say('c')).OnKill(Say('k'));
      Show();
      // Stops one frame before the end, where the sequence must still be active. The three frames
      // after that leave room for rounding.
      if (c.seconds > 0) Run(c.seconds - frame, frame);
      EXPECT_EQ(all.Active(), c.seconds > 0);
      Run(3 * frame, frame);
      EXPECT_FALSE(all.Active());
      EXPECT_EQ(Heard, c.heard);
      EXPECT_NEAR(Spot.AnchoredPosition().X, c.x, 1e-4);
      EXPECT_NEAR(Spot.Scale().X, c.scale, 1e-4);
    }
}

TEST_F(Sequences, ReadTheStartWhenItsTurnComes) {
  // The position is read only after the wait and after OnStart has set it to 4, so halfway to 8 it
  // is 6. A start read while building or at the first frame would give another number.
  auto once = New().Wait(0.1f).Append(MoveX(8, 0.2f).OnStart([&] { Spot.SetAnchoredPosition({4, 0}); }));
  Spot.SetAnchoredPosition({-3, 0});
  once.Loop(2);
  Show();
  for (int loop = 0; loop < 2; loop++) {
    Run(0.2);
    EXPECT_NEAR(Spot.AnchoredPosition().X, 6, 1e-3);
    Run(0.1);
  }
}

TEST_F(Sequences, CompletingDoesWhatWasToCome) {
  // With 0 the sequence is completed before its first frame and still has to tell its start.
  // Killed at 0.15 it stays at three quarters of the way to 2, which is 1.5.
  struct {
    double after;
    bool complete;
    const char* heard;
    float x;
  } cases[] = {{0, true, "s12ck", 3},
               {0.15, true, "s12ck", 3},
               {0.25, true, "s12ck", 3},
               {0.15, false, "sk", 1.5},
               {0.25, false, "s1k", 3}};
  // The number of loops makes no difference: Complete finishes the current pass and adds no calls
  // for the others, so "1" and "2" are heard once even when the loop is endless.
  for (int times : {1, 3, -1})
    for (auto& c : cases) {
      Heard.clear();
      Spot.SetAnchoredPosition({});
      auto all =
          New().Append(MoveX(2, 0.2f)).Call(Say('1')).Append(MoveX(3, 0.05f)).Wait(0.1f).Call(Say('2')).Loop(times);
      all.OnStart(Say('s')).OnComplete(Say('c')).OnKill(Say('k'));
      if (c.after > 0) Show(), Run(c.after);
      c.complete ? all.Complete() : all.Kill();
      Run(1);
      EXPECT_EQ(Heard, c.heard) << c.after;
      EXPECT_NEAR(Spot.AnchoredPosition().X, c.x, 1e-3) << c.after;
    }
}

TEST_F(Sequences, LoopsBeginWhereTheFirstBegan) {
  // A pass lasts 1.5 s. Each must start from x = 0 and scale 1 again: at 0.25 x is 5, and at 0.75
  // it is halfway from 10 to 4, so 7. Starting from where the last pass ended would give 7 at
  // 0.25.
  auto hand = New().Append(MoveX(10, 0.5f)).Append(MoveX(4, 0.5f)).Append(Grow(2, 0.5f)).Loop();
  Show();
  for (int loop = 0; loop < 3; loop++) {
    Run(0.25);
    EXPECT_NEAR(Spot.AnchoredPosition().X, 5, 1e-3);
    EXPECT_EQ(Spot.Scale().X, 1);
    Run(0.5);
    EXPECT_NEAR(Spot.AnchoredPosition().X, 7, 1e-3);
    Run(0.75);
  }
  hand.Complete();
  EXPECT_EQ(Spot.Scale().X, 2);

  Heard.clear();
  // The endless first part keeps the rest from ever having its turn. Complete steps past it and
  // still makes the call and the growth that follow.
  auto endless = New().Append(MoveX(1, 0.1f).Loop()).Call(Say('1')).Append(Grow(3, 0.1f));
  Run(2);
  EXPECT_TRUE(endless.Active());
  endless.Complete();
  EXPECT_EQ(Heard, "1");
  EXPECT_EQ(Spot.Scale().X, 3);
}

}
