/*
 * Screens and overlays of one class, told apart by name alone, are pushed, replaced and popped
 * through a real SceneManager while frames are stepped by hand. A test gives its screens deeds for
 * certain hooks, starts a first screen, asks for changes and lets frames pass before it looks. The
 * hooks write their names into one shared book. Tests compare the order in that book, the names of
 * the loaded scenes and the errors logged.
 */
#include "pelto/scene/SceneManager.h"

#include <random>

#include "pelto/scene/BaseOverlayScene.h"
#include "platform/frame/Wait.h"
#include "platform/input/HitTest.h"
#include "tests/LoggedExceptions.h"
#include "tests/pelto/scene/TestStage.h"

namespace Pelto {

namespace {

// Probes are built by a template that knows nothing of the fixture, so they reach its book through
// this pointer. While it is null nothing is written.
Book* Notes = nullptr;

struct Answer : ISceneDataResult {
  explicit Answer(int value) : Value(value) {}
  int Value;
};

class Probe;

// A screen whose hooks do what the test says.
struct ProbeData : IOverlaySceneData<Probe> {
  using Deeds = std::map<std::string, std::function<Task<>(Probe&)>>;
  // Deeds are keyed by the hook's name just as Probe passes it to Do, such as "DidLoad". A key
  // that no hook uses is simply never run.
  explicit ProbeData(std::string name, Deeds deeds = {}) : Name(std::move(name)), Does(std::move(deeds)) {}
  std::string SceneName() const override { return Name; }
  std::string Name;
  Deeds Does;
};

class Probe : public BaseOverlayScene<ProbeData, Answer> {
public:
  // Public, like the names taken from the base below, because the deeds that use them are lambdas
  // outside the class.
  SceneManager& Scenes() const { return GetManager<SceneManager>(); }
  using BaseOverlayScene::SceneResult;
  using BaseOverlayScene::TryGetOverlaySceneDataResult;
  using BaseOverlayScene::TryGetSceneDataResult;

  void OnBackClick() override { Note("back"); }

protected:
  Task<> Load() override { return Do("Load"); }
  Task<> DidLoad() override { return Do("DidLoad"); }
  Task<> WillAppear() override { return Do("WillAppear"); }
  Task<> DidAppear() override { return Do("DidAppear"); }
  Task<> WillDisappear() override { return Do("WillDisappear"); }
  Task<> DidDisappear() override { return Do("DidDisappear"); }
  Task<> OnOverlayEnter() override { return Do("OnOverlayEnter"); }
  Task<> OnOverlayExit() override { return Do("OnOverlayExit"); }
  Task<> DidPause() override { return Do("DidPause"); }

private:
  void Note(const std::string& what) {
    if (Notes) Notes->push_back(Name() + " " + what);
  }
  // The note is written before the deed runs, so the book shows when a hook began, not when it
  // ended. The hook lasts as long as its deed; without one it ends at once. The name is taken by
  // value because a coroutine keeps its own copy of such a parameter across waits. A deed's
  // captures live in the map entry, so that entry has to stay while the deed runs.
  Task<> Do(std::string hook) {
    Note(hook);
    auto& deeds = SceneData().Does;
    if (auto deed = deeds.find(hook); deed != deeds.end()) co_await deed->second(*this);
  }
};

// A slow hook of six frames, long enough for a test to step into the middle of it.
Task<> Fade(Probe&) {
  for (int i = 0; i < 6; i++) co_await NextFrame();
}

const Template<Probe> ProbeTemplate = [](Builder& ui) -> Probe& { return ui.Filling("Probe").Add<Probe>(); };

class SceneManagerTest : public testing::Test, public TestStage {
protected:
  // TestStage is a base, so its engine and manager are ready here. "Broken" is known by name but
  // throws while it is being built, unlike a name that was never defined.
  SceneManagerTest() {
    Notes = &Seen;
    for (auto name : {"A", "B", "C", "D"}) DefineScene(name, ProbeTemplate);
    for (auto name : {"X", "Y", "Z"}) DefineOverlay(name, ProbeTemplate);
    Running.Scenes.Define("Broken", [](Node&) { throw std::runtime_error("no such picture"); });
  }
  // This runs before Seen and then the engine in TestStage are destroyed, so a hook called during
  // that can't write into a dead book.
  ~SceneManagerTest() override { Notes = nullptr; }

  // Loops call this again on the same stage and count on the earlier screens being gone
  // afterwards. Clearing the book leaves out the first screen's own hooks; Errors is kept.
  void Start(ProbeData first = ProbeData("A")) {
    Scenes->StartFirstScene(first).Detach();
    Frames(5);
    Seen.clear();
  }
  // Handing over the notes also empties the book, so the next call tells only what is new.
  Book Took() {
    Frames(10);
    return std::exchange(Seen, {});
  }
  // The names of the screens and overlays that are there.
  std::string There() const {
    // Names run together in the order of loading: "AX" is screen A with overlay X over it. As the
    // names are single letters, the length is also the number of scenes.
    std::string names;
    for (auto& scene : Running.Scenes.Loaded()) names += scene->Name;
    return names;
  }

  Book Seen;
};

}

TEST_F(SceneManagerTest, CallsHooksInTheirOrder) {
  // The application writes into the same book, which shows how its calls interleave with the
  // hooks: "will" calls come just before the matching hook, "did" calls just after it. The old
  // screen is through with all of them before the new one loads.
  App->Notes = &Seen;
  Scenes->StartFirstScene(ProbeData("A")).Detach();
  EXPECT_EQ(Took(), Book({"A will load", "A Load", "A DidLoad", "A will appear", "A WillAppear", "A DidAppear",
                          "A did appear"}));
  Scenes->Push(ProbeData("B"));
  EXPECT_EQ(Took(), Book({"A will disappear", "A WillDisappear", "A DidDisappear", "A did disappear", "B will load",
                          "B Load", "B DidLoad", "B will appear", "B WillAppear", "B DidAppear", "B did appear"}));
  App->Notes = nullptr;

  auto opening = Scenes->PushOverlay(ProbeData("X"));
  EXPECT_EQ(Took(), Book({"X Load", "X DidLoad", "X WillAppear", "X DidAppear", "B OnOverlayEnter"}));
  EXPECT_TRUE(opening.Done());
  // Swapping one overlay for another is no news to the screen behind: B gets neither OnOverlayExit
  // nor OnOverlayEnter here.
  Scenes->ReplaceOverlay(ProbeData("Y"));
  EXPECT_EQ(Took(), Book({"X WillDisappear", "X DidDisappear", "Y Load", "Y DidLoad", "Y WillAppear", "Y DidAppear"}));
  Scenes->PopOverlay();
  EXPECT_EQ(Took(), Book({"Y WillDisappear", "Y DidDisappear", "B OnOverlayExit"}));
  // A goes through Load and DidLoad again, since a covered screen is remembered by its data and
  // built anew on return.
  Scenes->Pop();
  EXPECT_EQ(Took(), Book({"B WillDisappear", "B DidDisappear", "A Load", "A DidLoad", "A WillAppear", "A DidAppear"}));
  // The message is only evaluated when the expectation fails, so Errors[0] is never read from an
  // empty list.
  EXPECT_TRUE(Errors.empty()) << Errors[0];
}

TEST_F(SceneManagerTest, KeepsWhatLiesBelow) {
  AllowException("There is no screen to go back to.");
  // Holding the data by shared pointer lets the test give B a deed after the push, while B is
  // still only remembered.
  auto remembered = std::make_shared<ProbeData>("B");
  Start();
  // The third argument is laid under C in the order given, its last one uppermost: the first Pop
  // shows D, the next one B.
  Scenes->Push(ProbeData("C"), {}, {remembered, ProbeData("D")});
  Frames(5);
  EXPECT_EQ(There(), "C");
  Scenes->Pop();
  Frames(5);
  EXPECT_EQ(There(), "D");

  // A result given to Pop reaches the screen that comes back by the time of its DidLoad, and only
  // as a scene result, not as an overlay's.
  remembered->Does["DidLoad"] = [](Probe& scene) -> Task<> {
    EXPECT_EQ(scene.TryGetSceneDataResult<Answer>()->Value, 7);
    EXPECT_FALSE(scene.TryGetOverlaySceneDataResult<Answer>());
    co_return;
  };
  Scenes->Pop(Answer(7));
  EXPECT_EQ(Took().back(), "B DidAppear");

  Scenes->PushStack({ProbeData("C")});
  Frames(5);
  // D takes C's place within the pushed stack. That stack still holds one screen, so popping it
  // falls through to B in the stack below.
  Scenes->Replace(ProbeData("D"));
  Frames(5);
  EXPECT_EQ(There(), "D");
  Scenes->Pop(Answer(7));  // the last one of its stack
  Frames(5);
  EXPECT_EQ(There(), "B");
  // The last of the list is shown and the others wait below it, which is why A turns up at the end
  // of this test.
  Scenes->ReplaceStack({ProbeData("A"), ProbeData("C")});
  Frames(5);
  EXPECT_EQ(There(), "C");
  EXPECT_TRUE(Errors.empty()) << Errors[0];

  Scenes->PopStack();
  Frames(5);
  EXPECT_EQ(There(), "C");  // there is nothing else
  EXPECT_EQ(Errors.size(), 1u);
  Scenes->Pop();
  Frames(5);
  EXPECT_EQ(There(), "A");
}

TEST_F(SceneManagerTest, DoesWhatHooksAskForWhenTheirTurnComes) {
  struct {
    const char* Hook;
    Book Order;
  } cases[] = {
      {"Load", {"B Load", "B DidLoad", "B WillAppear", "B DidAppear", "B WillDisappear", "B DidDisappear", "C Load"}},
      {"DidLoad", {"B DidLoad", "B WillAppear", "B DidAppear", "B WillDisappear", "B DidDisappear", "C Load"}},
      {"WillAppear", {"B WillAppear", "B DidAppear", "B WillDisappear", "B DidDisappear", "C Load"}},
      {"DidAppear", {"B DidAppear", "B WillDisappear", "B DidDisappear", "C Load"}},
  };
  // A hook may ask at once or after three frames of waiting; either way the running change is
  // completed first. Asked in WillAppear, B still gets DidAppear, then disappears, and only then
  // does C load.
  for (auto& [hook, order] : cases)
    for (int frames : {0, 3}) {
      Start();
      Scenes->Push(ProbeData("B", {{hook, [frames](Probe& scene) -> Task<> {
                                      for (int i = 0; i < frames; i++) co_await NextFrame();
                                      scene.Scenes().Replace(ProbeData("C"));
                                      // This second request is dropped without an error: D never
                                      // shows and Errors stays empty.
                                      scene.Scenes().Replace(ProbeData("D"));  // what it would replace is gone
                                    }}}));
      Frames(10);
      auto took = Took();
      // The search wants the notes next to each other, so nothing may slip in between them. The
      // pattern ends at "C Load" and leaves the rest of C's hooks open.
      EXPECT_FALSE(std::ranges::search(took, order).empty()) << hook << testing::PrintToString(took);
      EXPECT_EQ(There(), "C") << hook;
    }
  EXPECT_TRUE(Errors.empty()) << Errors[0];
}

// Requests that come from outside any hook are refused while a change runs, not queued. The
// overlay's task fails, so its caller can tell.
TEST_F(SceneManagerTest, RefusesASecondChangeFromElsewhere) {
  AllowException(SceneTransitions::Refusal);
  Start();
  Scenes->Push(ProbeData("B"));
  Scenes->Push(ProbeData("C"));
  auto refused = Scenes->PushOverlay(ProbeData("X"));
  Frames(10);
  EXPECT_EQ(There(), "B");
  EXPECT_TRUE(refused.Failed());
}

TEST_F(SceneManagerTest, RefusesASecondTapWhileAHookWaits) {
  // Zero to five frames cover the six of Fade, so the second tap is tried at each step of the
  // opening. A's DidAppear never returns, yet the taps must not pass for requests of that waiting
  // hook, which would be queued.
  for (int frames = 0; frames < 6; frames++) {
    Start(ProbeData("A", {{"DidAppear", [](Probe&) -> Task<> { co_await Forever(); }}}));
    Scenes->PushOverlay(ProbeData("X", {{"WillAppear", Fade}})).Detach();
    Frames(frames);
    auto second = Scenes->PushOverlay(ProbeData("Y"));
    // No frame has passed since the request, so the refusal has to be in the task already.
    EXPECT_THROW(second.await_resume(), std::logic_error);
    Frames(20);
    EXPECT_EQ(There(), "AX") << frames;
    Scenes->PopOverlay();
    Frames(5);

    Scenes->Push(ProbeData("B", {{"WillAppear", Fade}}));
    Frames(frames);
    Scenes->Push(ProbeData("C"));
    Frames(20);
    EXPECT_EQ(There(), "B") << frames;
  }
}

// The routine begun in DidLoad asks for X while A is still fading in. It counts as part of the
// hook, so X is queued and opens after A. Its later PopOverlay comes when A's change is long over
// and Y is opening, so it is refused like any tap and Y stays.
TEST_F(SceneManagerTest, CountsAHooksRoutineAsTheHookUntilTheChangeIsOver) {
  Completion<> tapped;
  // Taking the closure itself by value puts the captures into the coroutine's frame, so they last
  // through its waits.
  auto game = [tapped](this auto, SceneManager* scenes) -> Task<> {
    co_await NextFrame();
    scenes->PushOverlay(ProbeData("X")).Detach();
    co_await tapped.Wait();
    scenes->PopOverlay();
  };
  auto startsGame = [&](Probe&) {
    game(Scenes).Detach();
    return Ready();
  };
  Start(ProbeData("A", {{"DidLoad", startsGame}, {"WillAppear", Fade}}));
  Frames(20);
  EXPECT_EQ(There(), "AX");

  Scenes->PushOverlay(ProbeData("Y", {{"WillAppear", Fade}})).Detach();
  Frames(3);
  tapped.Complete();
  Frames(20);
  EXPECT_EQ(There(), "AXY");
}

// Whoever waited for the dialog has already begun the next change when OnOverlayExit asks.
TEST_F(SceneManagerTest, QueuesWhatOnOverlayExitAsksFor) {
  auto opensNext = [](Probe& scene) -> Task<> {
    // One frame is enough for the routine below to begin opening Y. Z must then wait behind Y
    // instead of being refused.
    co_await NextFrame();
    co_await scene.Scenes().PushOverlay(ProbeData("Z"));
  };
  Start(ProbeData("A", {{"OnOverlayExit", opensNext}}));
  // The manager is a parameter and not a capture because this closure is a temporary, gone while
  // the coroutine still waits.
  auto asks = [](SceneManager* scenes) -> Task<> {
    auto dialog = co_await scenes->PushOverlay(ProbeData("X"));
    co_await dialog->WaitForExit();
    co_await scenes->PushOverlay(ProbeData("Y", {{"WillAppear", Fade}}));
  }(Scenes);
  Frames(5);
  Scenes->PopOverlay();
  Frames(30);
  EXPECT_EQ(There(), "AYZ");
}

// X can't open before B's own change is over, so a hook of that change which awaits X would wait
// forever. The change fails instead, A comes back and the queued X is dropped. In DidAppear the
// same wait is allowed and ends with "BX".
TEST_F(SceneManagerTest, FailsAHookThatWaitsForTheNextChange) {
  AllowException("must not wait for another change");
  auto waits = [](Probe& scene) -> Task<> {
    auto opening = scene.Scenes().PushOverlay(ProbeData("X"));
    co_await Fade(scene);
    co_await opening;
  };
  struct {
    const char *Hook, *There;
  } cases[] = {{"Load", "A"}, {"DidLoad", "A"}, {"WillAppear", "A"}, {"DidAppear", "BX"}};
  for (auto [hook, there] : cases) {
    Start();
    Scenes->Push(ProbeData("B", {{hook, waits}}));
    Frames(30);
    EXPECT_EQ(There(), there) << hook;
    // The point would still hit the blocker if a failed change had left the input locked.
    EXPECT_NE(TopmostAt({300, 540})->Parent()->Name, "InputBlocker") << hook;
  }
  // Errors add up over all the cases: one each for the three hooks that fail, none for DidAppear.
  EXPECT_EQ(Errors.size(), 3u);
}

TEST_F(SceneManagerTest, CallsNoHookAfterAReset) {
  Start();
  Scenes->PushOverlay(ProbeData("X", {{"WillDisappear", Fade}})).Detach();
  Frames(5);
  Scenes->PopOverlay();
  // Three of the fade's six frames have passed, so the reset hits X in the middle of
  // WillDisappear. After it neither X's DidDisappear nor any hook of B may be heard.
  Frames(3);
  Seen.clear();
  Scenes->ResetApp();
  Scenes->Push(ProbeData("B"));
  EXPECT_EQ(Took(), Book());
}

// A new screen that fails before DidAppear gives way to the old one; from DidAppear on it stays. A
// screen that fails while leaving doesn't keep the next one from coming.
TEST_F(SceneManagerTest, StaysUsableWhateverFails) {
  AllowException("it failed");
  AllowException("Broken");
  AllowException("Nowhere");
  auto fails = [](Probe&) -> Task<> {
    co_await NextFrame();
    throw std::runtime_error("it failed");
  };
  struct {
    std::string Hook, There;
  } cases[] = {{"Load", "A"},   {"DidLoad", "A"}, {"WillAppear", "A"},    {"DidAppear", "B"},
               {"broken", "A"}, {"unknown", "A"}, {"WillDisappear", "C"}, {"DidDisappear", "C"}};
  for (auto& [hook, there] : cases) {
    Start();
    Errors.clear();
    // "broken" and "unknown" are not hooks, so their deed never runs. There the name fails by
    // itself: one can't be built, the other was never defined.
    auto name = hook == "broken" ? "Broken" : hook == "unknown" ? "Nowhere" : "B";
    Scenes->Push(ProbeData(name, {{hook, fails}}));
    Frames(10);
    // B's disappearing hooks only run once something takes its place.
    if (hook.ends_with("Disappear")) Scenes->Push(ProbeData("C"));
    Frames(10);
    EXPECT_EQ(There(), there) << hook;
    ASSERT_FALSE(Errors.empty()) << hook;
    EXPECT_TRUE(Errors.back().contains("Excecão ao trocar de cena, ")) << Errors.back();

    // The screen that is left must hear the back key and allow another change, so neither the
    // input nor the queue may be stuck.
    Seen.clear();
    GoBack();
    EXPECT_EQ(Seen, Book({there + " back"})) << hook;
    Scenes->Replace(ProbeData("D"));
    Frames(10);
    EXPECT_EQ(There(), "D") << hook;
  }
}

TEST_F(SceneManagerTest, TakesAnOverlayAwayThatCannotOpen) {
  AllowException(": failed");
  AllowException("Broken");
  for (std::string hook : {"Load", "DidLoad", "WillAppear", "broken"}) {
    Start();
    // This deed has no co_await or co_return, so it is no coroutine: it throws from the call
    // itself, before there is a task.
    auto opening = Scenes->PushOverlay(ProbeData(
        hook == "broken" ? "Broken" : "X", {{hook, [](Probe&) -> Task<> { throw std::runtime_error("failed"); }}}));
    Frames(10);
    EXPECT_TRUE(opening.Failed()) << hook;
    EXPECT_EQ(There(), "A") << hook;
    Seen.clear();
    GoBack();
    EXPECT_EQ(Seen, Book({"A back"})) << hook;
    EXPECT_EQ(Running.Scenes.Active()->Name, "A");
  }
}

TEST_F(SceneManagerTest, StacksOverlays) {
  AllowException("em cima de overlays");
  Start();
  std::vector<int> orders;
  for (auto name : {"X", "Y", "Z"}) {
    // The flag is false only for Y, whose second child is then "Page" instead of "VisibleOverlay".
    auto opening = Scenes->PushOverlay(ProbeData(name), name != std::string("Y"));
    Frames(5);
    auto overlay = [](auto task) -> Task<std::shared_ptr<Probe>> { co_return co_await task; }(opening);
    auto& canvas = Running.Scenes.Active()->FindBelow<Canvas>()->Owner();
    orders.push_back(canvas.Find<Canvas>()->SortingOrder());
    EXPECT_EQ(canvas.Children()[0]->Name, "OverlayInputBlocker");
    EXPECT_EQ(canvas.Children()[1]->Name, name == std::string("Y") ? "Page" : "VisibleOverlay");
  }
  EXPECT_EQ(orders, std::vector({1, 2, 3}));

  Scenes->Push(ProbeData("B"));
  // No frame has passed since the push, so it is refused at once.
  EXPECT_EQ(Errors.size(), 1u);
  EXPECT_TRUE(Errors[0].contains("Não pode carregar cena em cima de overlays.")) << Errors[0];
  EXPECT_TRUE(Errors[0].contains("cena atual Z, cena destino, B")) << Errors[0];

  Seen.clear();
  Scenes->DidPause().Detach();
  // The screen is told first, then the overlays from the top down.
  EXPECT_EQ(Took(), Book({"A DidPause", "Z DidPause", "Y DidPause", "X DidPause"}));
  // Back reaches only the topmost one each time. The fourth round has nothing left to pop and
  // shows that A hears it again.
  for (int i = 0; i < 4; i++) {
    GoBack();
    if (i < 3) Scenes->PopOverlay();
    Frames(10);
  }
  EXPECT_EQ(Seen, Book({"Z back", "Z WillDisappear", "Z DidDisappear", "Y OnOverlayExit", "Y back", "Y WillDisappear",
                        "Y DidDisappear", "X OnOverlayExit", "X back", "X WillDisappear", "X DidDisappear",
                        "A OnOverlayExit", "A back"}));
}

// A dialog answers, and its opener shows the next one: again and again.
TEST_F(SceneManagerTest, HandsAnswersToWhoeverWaits) {
  std::vector<int> answers;
  // The routine gets each answer before A's OnOverlayExit does, so the positive number stands
  // ahead of its negative: 1, -1, 2, -2, 3, -3.
  auto ask = [&answers](this auto, SceneManager& scenes) -> Task<> {
    for (auto name : {"X", "Y", "X"}) {
      auto dialog = co_await scenes.PushOverlay(ProbeData(name));
      if (auto answer = co_await dialog->WaitForExit()) answers.push_back(answer->Value);
    }
  };
  Start(ProbeData("A", {{"OnOverlayExit", [&answers](Probe& scene) -> Task<> {
                           answers.push_back(-scene.TryGetOverlaySceneDataResult<Answer>()->Value);
                           co_return;
                         }}}));
  auto asking = ask(*Scenes);
  for (int i = 1; i <= 3; i++) {
    Frames(10);
    // The result set on the overlay and the one given to the pop carry the same number.
    Running.Scenes.Active()->FindBelow<Probe>()->SceneResult = std::make_shared<Answer>(i);
    Scenes->PopOverlay(Answer(i));
    // If this pop went through, 100 would turn up among the answers or the next dialog would be
    // missing.
    Scenes->PopOverlay(Answer(100));  // there is only one to close
  }
  Frames(10);
  EXPECT_EQ(answers, std::vector({1, -1, 2, -2, 3, -3}));
  EXPECT_TRUE(asking.Done());
  EXPECT_EQ(There(), "A");
}

// However early it goes, the scene behind hears of both, in order, and is active again.
TEST_F(SceneManagerTest, LetsAnOverlayCloseItself) {
  for (std::string hook : {"Load", "DidLoad", "WillAppear", "DidAppear"}) {
    Start();
    auto opening = Scenes->PushOverlay(ProbeData("X", {{hook, [](Probe& scene) -> Task<> {
                                                          // The hook goes on for eight frames after asking, so
                                                          // the request to close arrives while the overlay is
                                                          // still busy with its own hook.
                                                          scene.Scenes().PopOverlay();
                                                          for (int i = 0; i < 8; i++) co_await NextFrame();
                                                        }}}));
    // Even when the overlay is meant to close at once, its opening has to succeed and hand it
    // over, or there would be nothing to wait on.
    auto exits = [](auto task) -> Task<> {
      auto overlay = co_await task;
      co_await overlay->WaitForExit();
    }(opening);
    Frames(40);
    EXPECT_TRUE(exits.Done()) << hook;
    std::erase_if(Seen, [](auto& note) { return !note.starts_with("A"); });
    EXPECT_EQ(Seen, Book({"A OnOverlayEnter", "A OnOverlayExit"})) << hook;
    EXPECT_TRUE(Running.Scenes.Active()->FindBelow<Probe>()->ActiveScene());
    EXPECT_EQ(There(), "A");
  }
}

// Neither the old nor the new screen hears of what the player does between them.
TEST_F(SceneManagerTest, LetsNothingBeTouchedMeanwhile) {
  auto top = [] { return TopmostAt({300, 540})->Parent()->Name; };
  // Runs inside hooks of the leaving and of the coming screen: the blocker must lie on top at each
  // of them and the back key must go unheard.
  auto tries = [&](Probe&) -> Task<> {
    EXPECT_EQ(top(), "InputBlocker");
    Running.Input.KeyDown({Key::Escape});
    Running.Input.KeyUp(Key::Escape);
    co_await NextFrame();
  };
  Start(ProbeData("A", {{"WillDisappear", tries}, {"DidDisappear", tries}}));
  EXPECT_NE(top(), "InputBlocker");
  Scenes->Push(ProbeData("B", {{"Load", tries}, {"DidLoad", tries}, {"WillAppear", tries}}));
  Frames(20);
  EXPECT_EQ(std::ranges::count_if(Seen, [](auto& note) { return note.ends_with("back"); }), 0);
  EXPECT_NE(top(), "InputBlocker");
  GoBack();
  EXPECT_EQ(Seen.back(), "B back");
}

TEST_F(SceneManagerTest, HoldsASceneBackUntilItIsWanted) {
  Start();
  std::vector<float> reports;
  // With false the new screen is loaded but not shown: progress is done while A is still there,
  // until ActivateScene lets B in.
  auto progress = std::make_shared<SceneLoadingProgress>(
      false, [&](SceneLoadingProgress& loading) { reports.push_back(loading.CurrentProgress()); });
  Scenes->Push(ProbeData("B"), progress);
  Frames(5);
  EXPECT_EQ(There(), "A");
  EXPECT_TRUE(progress->Done());
  EXPECT_EQ(reports.front(), 0);
  progress->ActivateScene();
  Frames(5);
  EXPECT_EQ(There(), "B");
}

// A thousand things that players and screens do at the worst moments.
TEST_F(SceneManagerTest, SurvivesAWildPlayer) {
  AllowException(": wild");
  AllowException("There is no ");
  AllowException("em cima de overlays");
  AllowException(SceneTransitions::Refusal);
  std::mt19937 random(7);
  // The engine's sequence for a seed is fixed by the standard, and the plain remainder keeps it
  // so, where a library distribution could differ. A failure can thus be repeated.
  auto roll = [&](int sides) { return int(random() % unsigned(sides)); };
  // Declared before it is filled because it makes wild screens whose deeds call it in turn.
  std::function<void()> anything;
  auto name = [&](const char* names) { return std::string(1, names[roll(3)]); };
  auto wild = [&](std::string of) {
    ProbeData data(of);
    for (auto hook : {"Load", "DidLoad", "WillAppear", "DidAppear", "WillDisappear", "DidDisappear", "OnOverlayExit"}) {
      int frames = roll(4), deed = roll(12);
      // Of twelve rolls one starts another change from within the hook, one throws and ten only
      // wait. The function is captured by reference, so emptying it later also tames the deeds
      // already handed out.
      data.Does[hook] = [=, &anything](Probe&) -> Task<> {
        for (int i = 0; i < frames; i++) co_await NextFrame();
        if (deed == 0) anything();
        if (deed == 1) throw std::runtime_error("wild");
      };
    }
    return data;
  };
  anything = [&] {
    switch (roll(8)) {
      case 0: return Scenes->Push(wild(name("BCD")));
      case 1: return Scenes->Pop();
      case 2: return Scenes->Replace(wild(name("BCD")));
      case 3: return Scenes->PushOverlay(wild(name("XYZ"))).Detach();
      case 4: return Scenes->ReplaceOverlay(wild(name("XYZ")));
      case 5: return Scenes->PushStack({wild("B"), wild("C")});
      // Rolls 6 and 7 both land here, which helps to keep overlays from piling up.
      default: return Scenes->PopOverlay();
    }
  };
  Start();
  // Zero to eleven frames lie between two actions, so they fall within running changes as well as
  // after them.
  for (int i = 0; i < 1000; i++) {
    anything();
    Frames(roll(12));
  }

  // All that is left is as good as new.
  anything = [] {};
  // Deeds still pending can't start changes any more. One overlay at most is closed per round,
  // with sixty frames for whatever is still under way.
  for (int i = 0; i < 40; i++) {
    Frames(60);
    if (There().size() > 1) Scenes->PopOverlay();
  }
  EXPECT_EQ(There().size(), 1u);
  Scenes->ReplaceStack({ProbeData("A")});
  Frames(60);
  EXPECT_EQ(There(), "A");
  EXPECT_TRUE(Running.Scenes.Active()->FindBelow<Probe>()->ActiveScene());
  Seen.clear();
  GoBack();
  EXPECT_EQ(Seen, Book({"A back"}));
  EXPECT_EQ(Running.Tree.Root().Children().size(), 2u);  // the screen, and what lasts
  EXPECT_EQ(Running.Idle(), -1);
}

}
