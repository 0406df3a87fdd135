/*
 * Plays single motions frame by frame on an Engine and checks the values they write, the clock
 * they follow and the callbacks they make. Tables of cases give the expected value at chosen
 * moments, with linear easing where the halfway value should be easy to work out. Callbacks add
 * letters to Heard, so one string shows both which came and in what order. Show runs a frame of no
 * length first, which starts a motion without moving it on.
 */
#include "platform/log/Log.h"
#include "tests/LoggedExceptions.h"
#include "tests/platform/motion/Motions.h"

namespace Platform {

TEST_F(Motions, MoveEveryPartOfAPlace) {
  // A new node starts with its anchors and pivot at 0.5 and its scale at 1, which gives the
  // halfway values: the lower anchor goes from 0.5 to 0.1 and passes 0.3, the scale goes from 1 to
  // 3 and passes 2. Rotation(720) really turns twice, while Turn(300) goes the short way, to -60.
  Running.Tree.Root().Place.SetSize({200, 100});
  struct {
    const char* name;
    Motion (*start)(Animation<Node>);
    float (*read)(const Place&);
    float half, end;
  } cases[] = {
      {"anchored", [](auto a) { return a.AnchoredPosition({10, 4}, 1); },
       [](auto& p) { return p.AnchoredPosition().Y; }, 2, 4},
      {"anchored x", [](auto a) { return a.AnchoredX(10, 1); }, [](auto& p) { return p.AnchoredPosition().X; }, 5, 10},
      {"world", [](auto a) { return a.Position({0, 60}, 1); }, [](auto& p) { return p.Position().Y; }, 30, 60},
      {"world x", [](auto a) { return a.X(60, 1); }, [](auto& p) { return p.Position().X; }, 30, 60},
      {"scale", [](auto a) { return a.Scale(3, 1); }, [](auto& p) { return p.Scale().Y; }, 2, 3},
      {"two turns", [](auto a) { return a.Rotation(720, 1); }, [](auto& p) { return p.Rotation(); }, 360, 720},
      {"shortest way", [](auto a) { return a.Turn(300, 1); }, [](auto& p) { return p.Rotation(); }, -30, -60},
      {"size", [](auto a) { return a.Size({0, 50}, 1); }, [](auto& p) { return p.Size().Y; }, 25, 50},
      {"lower anchor", [](auto a) { return a.AnchorMin({0.1f, 0}, 1); }, [](auto& p) { return p.Anchors().Min.X; },
       0.3f, 0.1f},
      {"upper anchor", [](auto a) { return a.AnchorMax({0.9f, 1}, 1); }, [](auto& p) { return p.Anchors().Max.X; },
       0.7f, 0.9f},
      {"lower offset", [](auto a) { return a.OffsetMin({-8, 0}, 1); }, [](auto& p) { return p.OffsetMin().X; }, -4, -8},
      {"upper offset", [](auto a) { return a.OffsetMax({8, 0}, 1); }, [](auto& p) { return p.OffsetMax().X; }, 4, 8},
      {"pivot", [](auto a) { return a.Pivot({0, 1}, 1); }, [](auto& p) { return p.Pivot().Y; }, 0.75f, 1},
  };
  for (auto& c : cases) {
    auto& piece = Running.Tree.Root().AddChild(c.name);
    c.start(Animate(piece)).With(Ease::Linear);
    Show();
    Run(0.5);
    EXPECT_NEAR(c.read(piece.Place), c.half, 1e-3) << c.name;
    // One frame more than the half second that is left, so rounding cannot keep the motion from
    // its end.
    Run(0.51);
    EXPECT_NEAR(c.read(piece.Place), c.end, 1e-3) << c.name;
  }
}

TEST_F(Motions, MoveWhateverCanBeReadAndWritten) {
  auto& lamp = Card.Add<Lamp>();
  lamp.SetColor(Color::Black);
  // No motion gives 9, so the 3 seen after Show proves that the setter was called with the
  // starting value.
  float least = 9;
  Animate(lamp).Color(Color::White, 1).With(Ease::Linear);
  // Color writes an alpha too, and it stays 1 all the way. The Alpha motion was started later and
  // writes later in each frame, so its value is the one that remains.
  Animate(lamp).Alpha(0, 1).With(Ease::Linear);
  Animate(lamp).Change(&Lamp::Power, &Lamp::SetPower, 60, 1);
  // OutBack runs past its goal: halfway it stands at 1.0877, so the value is about 3 - 2 * 1.0877
  // = 0.82, below the final 1.
  Animate(lamp).Between(3.0f, 1.0f, 1, [&](float now) { least = now; }).With(Ease::OutBack);
  Show();
  EXPECT_EQ(least, 3);
  Run(0.5);
  EXPECT_NEAR(lamp.Color().R, 0.5f, 1e-3);
  EXPECT_NEAR(lamp.Color().A, 0.5f, 1e-3);  // told last
  EXPECT_EQ(lamp.Watts, 45);                // out-quad
  EXPECT_LT(least, 1);
  Run(0.51);
  EXPECT_EQ(lamp.Color(), Color::White.WithAlpha(0));
  EXPECT_EQ(lamp.Watts, 60);
  EXPECT_EQ(least, 1);
}

TEST_F(Motions, SwingBackToWhereTheyWere) {
  float highest = 0, lowest = 9, farthest = 0;
  // Keeps the extremes over all frames, as a peak falls between the moments a test could look at.
  // Y must not move at all, since the shake below has no strength in that direction.
  auto watch = [&] {
    highest = std::max(highest, Spot.Scale().X);
    lowest = std::min(lowest, Spot.Scale().X);
    farthest = std::max(farthest, std::abs(Spot.LocalPosition().X));
    EXPECT_EQ(Spot.LocalPosition().Y, 0);
  };
  // All three reach the full 1.1. Of the two with 10, the one with 0 behind it never falls below
  // the resting scale, while the one with 1 swings through to 0.92.
  struct {
    float seconds;
    Punch punch;
    float high, low;
  } cases[] = {{0.4f, {0, 1}, 1.1f, 1}, {0.5f, {10, 0}, 1.1f, 1}, {0.5f, {10, 1}, 1.1f, 0.92f}};
  for (auto& c : cases) {
    highest = 0, lowest = 9;
    Animate(Card).PunchScale({0.1f, 0.1f}, c.seconds, c.punch).OnUpdate(watch);
    // Frames of 2 ms are fine enough to meet each peak within 0.001, and 0.6 s outlasts the
    // longest punch.
    Run(0.6, 0.002f);
    EXPECT_NEAR(highest, c.high, 1e-3);
    EXPECT_NEAR(lowest, c.low, 1e-3);
    EXPECT_NEAR(Spot.Scale().X, 1, 1e-6);
  }

  Animate(Card).ShakePosition({0.3f, 0}, 0.3f).OnUpdate(watch);
  Animate(Card).ShakeRotation(10, 0.3f);
  Run(0.1);
  EXPECT_NE(Spot.Rotation(), 0);
  Run(0.3);
  // The shake must come near its strength of 0.3 but not go beyond it, and then end exactly at
  // rest.
  EXPECT_GT(farthest, 0.2f);
  EXPECT_LE(farthest, 0.3f);
  EXPECT_EQ(Spot.LocalPosition(), (Vec2{0, 0}));
  EXPECT_EQ(Spot.Rotation(), 0);
}

TEST_F(Motions, Loop) {
  // With `back`, each second pass runs in reverse: three passes give 0.25, 0.75, 0.25 and end at
  // 1, while two end at 0 again. Zero passes end at once and leave the start value.
  struct {
    int times;
    bool back;
    float at[4];  // after 0.25, 1.25, 2.25 and 9.25 s
  } cases[] = {
      {1, false, {0.25f, 1, 1, 1}},    {2, false, {0.25f, 0.25f, 1, 1}},    {-1, false, {0.25f, 0.25f, 0.25f, 0.25f}},
      {2, true, {0.25f, 0.75f, 0, 0}}, {3, true, {0.25f, 0.75f, 0.25f, 1}}, {-1, true, {0.25f, 0.75f, 0.25f, 0.75f}},
      {0, false, {0, 0, 0, 0}},
  };
  for (bool whole : {false, true})
    for (auto& c : cases) {
      Spot.SetAnchoredPosition({});
      auto move = Animate(Card).AnchoredX(1, 1).With(Ease::Linear);
      // The same loop is put once on the motion and once on a sequence around it; both must give
      // the same numbers.
      auto loop = (whole ? Sequence(Card).Append(move) : move).Loop(c.times);
      if (c.back) loop.BackAndForth();
      Show();
      float last = 0;
      for (int i = 0; float time : {0.25f, 1.25f, 2.25f, 9.25f}) {
        Run(time - last, 0.05f);
        last = time;
        EXPECT_NEAR(Spot.AnchoredPosition().X, c.at[i++], 1e-3) << c.times << c.back << whole << time;
      }
      EXPECT_EQ(loop.Active(), c.times < 0);
      // Endless loops would otherwise go on writing to Spot during the next case.
      loop.Kill();
    }
}

// s started, c completed, k killed, w the one who waits
TEST_F(Motions, TellOfTheirEnd) {
  // The end is caused halfway, at 0.5. A killed motion stays there and skips "c", a completed one
  // jumps to 1. An inactive node keeps moving. Restart brings a second "s", and the calls after
  // the first Complete do nothing more. The waiter comes after "k" each time.
  struct {
    const char* name;
    void (*end)(Motion, Node&);
    const char* heard;
    float x;
  } cases[] = {
      {"by itself", [](Motion, Node&) {}, "sckw", 1},
      {"killed", [](Motion m, Node&) { m.Kill(); }, "skw", 0.5f},
      {"completed", [](Motion m, Node&) { m.Complete(); }, "sckw", 1},
      {"destroyed", [](Motion, Node& n) { n.Destroy(); }, "skw", 0.5f},
      {"inactive", [](Motion, Node& n) { n.SetActive(false); }, "sckw", 1},
      {"again", [](Motion m, Node&) { m.Restart(); }, "ssckw", 1},
      {"twice", [](Motion m, Node&) { m.Complete(), m.Complete(), m.Kill(), m.Restart(), m.Pause(); }, "sckw", 1},
  };
  for (auto& c : cases) {
    Heard.clear();
    auto& piece = Running.Tree.Root().AddChild(c.name);
    // Keeps the node's memory, so its position can still be read after Destroy.
    auto memory = piece.shared_from_this();
    auto motion = Animate(piece).AnchoredX(1, 1).With(Ease::Linear);
    motion.OnStart(Say('s')).OnComplete(Say('c')).OnKill(Say('k'));
    WaitFor(motion).Detach();
    Show();
    Run(0.5, 0.1f);
    c.end(motion, piece);
    Run(1.2, 0.1f);
    EXPECT_EQ(Heard, c.heard) << c.name;
    EXPECT_NEAR(piece.Place.AnchoredPosition().X, c.x, 1e-3) << c.name;
    EXPECT_FALSE(motion.Active());
  }
  EXPECT_EQ(Running.Motions.Count(), 0);
}

TEST_F(Motions, FollowTheClockTheyAreTold) {
  auto game = Animate(Card).AnchoredX(1, 1).With(Ease::Linear);
  auto real = Animate(Card).AnchoredY(1, 1).With(Ease::Linear).InRealTime();
  // Each row adds 0.2 s of real time. At scale 2 the game motion gains 0.4 and reaches 0.6, while
  // the real one goes from 0.2 to 0.4. In the fifth row the real one is done and the game's clock
  // stands still, so nothing is busy although one motion remains.
  struct {
    float scale;
    bool paused;
    float x, y;
    bool busy;
  } cases[] = {{1, false, 0.2f, 0.2f, true}, {2, false, 0.6f, 0.4f, true},  {0, false, 0.6f, 0.6f, true},
               {1, true, 0.6f, 0.8f, true},  {0, false, 0.6f, 1.0f, false}, {1, false, 0.8f, 1.0f, true}};
  Show();
  for (auto& c : cases) {
    Running.Time.Scale = c.scale;
    c.paused ? game.Pause() : game.Play();
    Run(0.2);
    EXPECT_NEAR(Spot.AnchoredPosition().X, c.x, 1e-3);
    EXPECT_NEAR(Spot.AnchoredPosition().Y, c.y, 1e-3);
    // A tiny extra step makes sure that the motion in real time has truly ended before Busy is
    // asked.
    if (c.y == 1) Run(0.01);
    EXPECT_EQ(Running.Motions.Busy(Running.Time), c.busy) << c.scale;
  }
}

TEST_F(Motions, CanBeFinishedWithAllThatFollows) {
  auto& tile = Card.AddChild("Tile").Add<Lamp>();
  auto elsewhere = Animate(Running.Tree.Root()).Scale(2, 1), endless = Animate(tile.Owner()).Rotation(360, 1).Loop();
  // The delay of 3 s has to be skipped as well. Completing starts another motion, which must be
  // finished in the same call, along with whoever waits for it.
  Animate(tile).Alpha(0.5f, 1).After(3).OnComplete(
      [&] { WaitFor(Animate(tile).Change(&Lamp::Power, &Lamp::SetPower, 60, 1)).Detach(); });

  Running.Motions.FinishBelow(Card);
  EXPECT_EQ(tile.Alpha(), 0.5f);
  EXPECT_EQ(tile.Watts, 60);
  EXPECT_EQ(Heard, "w");
  // One is not below Card, and the other loops without end and so has no finish to jump to.
  EXPECT_TRUE(elsewhere.Active() && endless.Active());
}

TEST_F(Motions, ThatFailEndAndLeaveTheOthersAlone) {
  AllowException("no label");
  AllowException("no sound");
  std::vector<std::string> lines;
  // ListenWith hands back the listener it replaces, which is put back after the run.
  auto console = Log::ListenWith([&](LogType, std::string_view text) { lines.emplace_back(text); });
  Animate(Card).Between(0, 9, 1, [](int) { throw std::runtime_error("no label"); }).OnKill(Say('k'));
  Animate(Card).AnchoredX(1, 0.1f).OnComplete([] { throw std::runtime_error("no sound"); }).OnKill(Say('k'));
  Run(0.3);
  Log::ListenWith(console);
  // Thirty frames give one line for each exception, so a motion that failed is not called again.
  // Both still report their kill, even the one whose OnComplete threw.
  EXPECT_EQ(lines.size(), 2);
  EXPECT_EQ(Heard, "kk");
  EXPECT_EQ(Spot.AnchoredPosition().X, 1);
}

}
