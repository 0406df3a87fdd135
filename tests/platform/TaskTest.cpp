/*
 * Steps the engine frame by frame and checks how coroutines wait, fail, stop and end. A routine
 * runs at once up to its first wait and goes on in a later frame; its task then holds the result
 * or the exception. Routines may outlive the node they belong to, but not a new run of the engine.
 */
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/object/Node.h"

namespace Platform {

namespace {

struct Purse : Object {
  int Coins = 3;
  Task<int> Earn() {
    co_await NextFrame();
    co_return Coins += 4;
  }
};

struct Sign : Component {
  std::string Text;
};

struct Till : Component {
  std::shared_ptr<Purse> Money = std::make_shared<Purse>();
  Ref<Sign> Total;
  std::string Name = "a till with a name that lives on the heap";
  int Shown = 0;

  // The screen may be destroyed during the wait. Its members can still be read, but reaching
  // through Total then throws, so Shown is not raised and the task fails.
  Task<> Show() {
    int coins = co_await Money->Earn();
    EXPECT_EQ(Name.size(), 41);  // its own memory is still there
    Total->Text = std::to_string(coins);
    Shown++;
  }
};

struct Tasks : testing::Test {
  Engine Running;
  Node& Root = Running.Tree.Root();
  void Frames(int count, float seconds = 0.05f) {
    while (count--) Running.Frame(seconds);
  }
};

}

TEST_F(Tasks, ARoutineOutlivesItsScreen) {
  for (bool destroy : {false, true}) {
    auto& node = Root.AddChild("Screen");
    auto& screen = node.Add<Till>();
    screen.Total = node.AddChild("Total").Add<Sign>();

    auto show = screen.Show();
    if (destroy) node.Destroy();
    Frames(2);

    EXPECT_TRUE(show.Done());
    EXPECT_EQ(show.Failed(), destroy);
    if (destroy) EXPECT_THROW(show.await_resume(), DestroyedObjectError);
  }
}

TEST_F(Tasks, WaitsEndInTheOrderOfTheirTimes) {
  std::string order;
  auto after = [&order](double seconds, char name) -> Task<> {
    co_await Seconds(seconds);
    order += name;
  };
  std::vector<Task<>> all{after(0.3, 'c'), after(0.1, 'a'), after(0.2, 'b')};
  auto done = WhenAll(all);
  auto first = WhenAny(all);

  // A frame is 0.05 seconds, so three reach 0.15: past the 0.1 of a, short of the 0.2 of b.
  Frames(3);
  EXPECT_EQ(order, "a");
  // WhenAny gives the index of the first to end, and a stands at 1.
  EXPECT_EQ(first.await_resume(), 1);
  // At scale 0 ten frames add no time. Five more at scale 1 bring the sum to 0.4, past the 0.3 of
  // c.
  Running.Time.Scale = 0;
  Frames(10);
  EXPECT_EQ(order, "a");
  Running.Time.Scale = 1;
  Frames(5);
  EXPECT_EQ(order, "abc");
  EXPECT_TRUE(done.Done());
}

TEST_F(Tasks, StoppingCleansUpAndTellsThoseWhoWait) {
  struct Guard {
    bool& Released;
    ~Guard() { Released = true; }
  };
  bool released = false, told = false;
  // The closure is a temporary, so the flag comes in as a parameter, which the routine keeps, and
  // not as a capture.
  auto work = [](bool& flag) -> Task<> {
    Guard guard{flag};
    co_await Forever();
  }(released);
  auto follower = [](Task<> other, bool& flag) -> Task<> {
    try {
      co_await other;
    } catch (const TaskStopped&) { flag = true; }
  }(work, told);

  work.Stop();
  // No frame runs after Stop(), so the guard's destructor and the follower's catch must both have
  // run inside it.
  EXPECT_TRUE(released);
  EXPECT_TRUE(told);
  EXPECT_TRUE(follower.Done());
}

TEST_F(Tasks, BackgroundWorkComesBack) {
  auto main = std::this_thread::get_id();
  auto task = [](std::thread::id here) -> Task<int> {
    auto there = co_await InBackground([] { return std::this_thread::get_id(); });
    EXPECT_NE(there, here);
    EXPECT_EQ(std::this_thread::get_id(), here);
    // What is thrown in the background comes out of co_await here and ends in the task.
    co_return co_await InBackground([]() -> int { throw std::runtime_error("no disk"); });
  }(main);
  while (!task.Done()) Frames(1);
  EXPECT_THROW(task.await_resume(), std::runtime_error);
}

TEST_F(Tasks, WhatStillWaitsAtTheEndIsCleanedUp) {
  // Six routines, depth 5 down to 0, wait on one another with a heap string in each. Nothing is
  // asserted; the end of the engine has to release them.
  auto chain = [](this auto&& chain, int depth) -> Task<> {
    std::string heap(100, 'x');
    if (depth)
      co_await chain(depth - 1);
    else
      co_await Forever();
  };
  chain(5).Detach();
  Completion<> never;
  // The routine holds its own copy of the Completion it waits on.
  [](Completion<> never) -> Task<> { co_await never.Wait(); }(never).Detach();
}

TEST_F(Tasks, ANewRunHearsNothingOfTheOldOne) {
  std::string said;
  auto speak = [&said](std::string word) -> Task<> {
    co_await Seconds(0.2);
    said += word;
  };
  speak("old").Detach();
  Root.AddChild("Old");
  Running.StartOver([&] { speak("new").Detach(); });
  // Ten frames are 0.5 seconds, so the old word, due after 0.2, would be heard if its routine had
  // survived.
  Frames(10);
  EXPECT_EQ(said, "new");
  EXPECT_TRUE(Root.Children().empty());
}

TEST_F(Tasks, ANewRunFindsWhatTheOldOneSaves) {
  std::atomic<int> saved = 0;
  int found = 0;
  for (int i = 0; i < 1000; i++) InBackground([&] { saved++; }).Detach();
  Running.Input.OnKey.Subscribe([](auto&, bool) { ADD_FAILURE() << "a listener of the old run"; });
  // The new run must begin after the background jobs are done, or found could fall short of 1000.
  Running.StartOver([&] { found = saved; });
  Frames(1);
  EXPECT_EQ(found, 1000);
  Running.Input.KeyDown({Key::Escape});
}

TEST_F(Tasks, SleepBringsWaitsNearerButNothingElse) {
  auto wait = [](this auto, double seconds) -> Task<> { co_await Seconds(seconds); };
  auto before = wait(5);
  Frames(1);
  Running.Sleep(5);
  // Begun after the sleep, it still needs a whole second, of which the next frame gives 0.05. The
  // earlier wait has 0.05 + 5 + 0.05 behind it.
  auto after = wait(1);  // somebody woke the program up
  Stage::Redraw();
  Frames(1);
  EXPECT_TRUE(before.Done());
  EXPECT_FALSE(after.Done());
}

TEST_F(Tasks, AConditionThatThrowsEndsItsRoutine) {
  int asked = 0;
  // Taking this by value copies the closure into the routine, as the temporary is gone once the
  // first wait returns.
  auto routine = [&asked](this auto) -> Task<> {
    co_await Until([&asked]() -> bool { throw std::runtime_error(std::to_string(++asked)); });
    ADD_FAILURE() << "it went on";
  }();
  Frames(3);
  EXPECT_EQ(asked, 1);
  EXPECT_THROW(routine.await_resume(), std::runtime_error);
  EXPECT_LT(Running.Idle(), 0);
}

TEST_F(Tasks, TheConditionOfAStoppedRoutineIsNotAskedAgain) {
  auto routine = [](this auto) -> Task<> {
    auto local = std::make_unique<bool>(false);
    // The flag dies with the routine, so asking again after Stop() would read freed memory.
    co_await Until([flag = local.get()] { return *flag; });
  }();
  routine.Stop();
  Frames(1);
  EXPECT_LT(Running.Idle(), 0);
}

TEST_F(Tasks, ARoutineCannotMoveItsDestroyedNode) {
  auto& sign = Root.AddChild("Sign").Add<Sign>();
  sign.Owner().Destroy();
  EXPECT_THROW(sign.Owner().MoveLast(), DestroyedObjectError);
  EXPECT_THROW(sign.Owner().MoveFirst(), DestroyedObjectError);
  EXPECT_THROW(sign.Owner().MoveTo(Root), DestroyedObjectError);
  // A destroyed node is refused as a new parent too.
  EXPECT_THROW(Root.AddChild("Other").MoveTo(sign.Owner()), DestroyedObjectError);
}

}
