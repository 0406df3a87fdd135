/*
 * Tests the driver itself on small scenes built here: a page of buttons, dialogs that cover it,
 * and a toy puzzle reached from a long list. Show defines a scene and starts the engine over with
 * it; Check then runs script lines and compares each result, so a line that must fail is as much a
 * test as one that must pass. The toy is registered as a game so that open, solve and lose can
 * work on it.
 */
#include "drive/GamePlayer.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsLogger.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/scene/SpriteRenderer.h"
#include "platform/time/WallClock.h"
#include "tests/LoggedExceptions.h"

namespace Drive {

namespace {

void AddButton(Builder& ui, const std::string& text, std::function<void()> action) {
  ui.Button("Primary", text).OnClick.Subscribe(std::move(action));
}

// The canvas lies on a higher sorting layer and its scrim fills the screen, so buttons of the page
// can be seen but not pressed until the dialog is gone.
void AddDialog(Node& scene, const std::string& button, std::function<void()> then = [] {}) {
  auto sheet = Builder(scene).Child("Dialog");
  sheet.Add<Canvas>(/*order=*/0, SortingLayer::TutorialOverlay);
  auto panel = sheet.Filling("Scrim").Boxed("scrim").Pinned("Panel", Anchors::At(0.5f, 0.5f), {300, 200});
  panel.Add<Column>(Column::Options{.ExpandWidth = true});
  // Destroy comes last because the button holding this action is itself part of the dialog.
  AddButton(panel, button, [dialog = Ref(sheet.Here), then] {
    then();
    dialog->Destroy();
  });
}

Builder AddPage(Node& scene) {
  scene.AddChild("Camera").Add<Camera>();
  auto page = Builder(scene).Sheet().Filling("Page");
  page.Add<Column>(Column::Options{.ExpandWidth = true});
  return page;
}

// Won by three right moves, lost by two wrong ones. A dialog interrupts after the first move.
struct Toy : Component {
  int Right = 0, Wrong = 0;
};

void BuildToy(Node& scene) {
  auto page = AddPage(scene);
  auto& toy = page.Add<Toy>();
  // `toy` and `scene` are references, so the lambda is bound to the objects behind them and not to
  // variables that end with this function.
  AddButton(page, "Right", [&] {
    if (++toy.Right == 1) AddDialog(scene, "Nice");
  });
  AddButton(page, "Wrong", [&] { toy.Wrong++; });
  AddButton(page, "Leave", [] { Engine::Current().Scenes.Load("Tab"); });
  // Covers the toy from the start, so a player has to close this dialog before its first move.
  AddDialog(scene, "Got it");
}

// The toy's card is the last of a long list.
void BuildHome(Node& scene) {
  auto list = AddPage(scene).Scrolling({.Grow = 1});
  // Thirty rows come first, so that the toy's card has to be scrolled to before it can be tapped.
  for (int row = 0; row < 30; row++) AddButton(list, "Other", [] {});
  AddButton(list, "toy", [&] { AddDialog(scene, "Hard", [] { Engine::Current().Scenes.Load("Toy"); }); });
}

// MovesLeft is 0 both when the toy is won and when it is lost. One right and one wrong move leave
// 3 - 1 = 2; a second wrong one gives 0 whatever Right says.
const RegisterGamePlayer Registered{{
    .Name = "toy",
    .Scene = "Toy",
    .MovesLeft = [](Node& scene) { return scene.FindBelow<Toy>()->Wrong < 2 ? 3 - scene.FindBelow<Toy>()->Right : 0; },
    .GoodMove = [](Play& play, Node&) { play.Tap("Right"); },
    .BadMove = [](Play& play, Node&) { play.Tap("Wrong"); },
}};

struct DriverTest : testing::Test {
  void Show(const std::string& name, Scenes::Author author) {
    auto& engine = Engine::Current();
    engine.Scenes.Define(name, std::move(author));
    engine.StartOver([&engine, name] { engine.Scenes.Load(name); });
    Game.WaitForScene(name);
  }

  void Check(std::initializer_list<std::pair<const char*, bool>> steps) {
    for (auto [line, passes] : steps) EXPECT_EQ(Game.Do(line), passes) << line;
  }

  Play Game{Arguments({"drive", "--date", "2026-12-24"})};
};

}

TEST_F(DriverTest, PressesOnlyWhatAFingerReaches) {
  int clicks = 0;
  Show("Sample", [&](Node& scene) {
    auto page = AddPage(scene);
    AddButton(page, "Count", [&] { clicks++; });
    page.Button("Primary", "Locked").SetInteractable(false);
    page.Child("Tile", {.Height = 100}).Add<SpriteRenderer>(Sprite::FromPixels(Pixels(40, 40), "tile"));
    AddDialog(scene, "Close");
  });
  // The order matters. Until Panel/Close is tapped the dialog keeps Count and Tile out of reach;
  // afterwards the tap on Tile passes. Button#1 is Count, since numbering starts at 1, and this is
  // the only tap that raises `clicks`.
  Check({{"see Count", true},
         {"tap Count", false},
         {"tap Tile", false},
         {"expect Panel = Close", true},
         {"tap Panel/Close", true},
         {"tap Tile", true},
         {"tap Locked", false},
         {"tap Button#1", true},
         {"tap Nothing", false},
         {"type unheard", false},
         {"drag Count", false}});
  EXPECT_EQ(clicks, 1);
}

TEST_F(DriverTest, FailsOnWhatTheGameLogs) {
  // This serves the test's own check of the log. The driver keeps a separate list, so the first
  // tap on Throw still fails, until the `allow` line lets the same tap pass.
  AllowException("out of order");
  Show("Sample", [](Node& scene) {
    auto page = AddPage(scene);
    AddButton(page, "Throw", [] { throw std::logic_error("out of order"); });
    AddButton(page, "Look", [] { DsLogger::Unknown("icon", "unicorn"); });
  });
  Check({{"tap Throw", false}, {"tap Look", false}, {"allow out of order", true}, {"tap Throw", true}});
}

TEST_F(DriverTest, RunsErrands) {
  Engine::Current().Scenes.Define("Toy", BuildToy);
  Show("Tab", BuildHome);
  auto toy = [] { return Engine::Current().Tree.Root().FindBelow<Toy>(); };

  Check({{"solve", false}, {"open toy unlimited", false}, {"restart", true}});
  // Puts the toy's home list in place again after the restart.
  Show("Tab", BuildHome);
  Check({{"open toy hard", true}, {"solve 2", true}, {"solve 1", false}, {"solve", true}});
  ASSERT_TRUE(toy());
  // Solving has to stop once MovesLeft is 0; another tap on Right would make this 4.
  EXPECT_EQ(toy()->Right, 3);

  Check({{"open toy hard", true}, {"lose", true}});
  // Opening the toy again builds a new Toy that counts from 0, so this is exactly the two wrong
  // moves that lose it.
  EXPECT_EQ(toy()->Wrong, 2);
}

TEST_F(DriverTest, MovesTheWallClock) {
  Check({{"frames 300", true}, {"date +1d", true}, {"date -2h", true}, {"date tomorrow", false}});
  // The clock starts at noon on the 24th and 300 frames take 10 seconds. A day forward and two
  // hours back then give 10:00:10 on the 25th, and the refused "tomorrow" changes nothing.
  EXPECT_EQ(WallClock::Now().ToString("yyyy-MM-dd HH:mm:ss"), "2026-12-25 10:00:10");
}

TEST_F(DriverTest, KillsWithoutLettingTheGameSave) {
  // Writes its file only when its node is destroyed in the ordinary way, so a missing file proves
  // that the kill skipped this.
  struct Saver : Component {
    explicit Saver(std::filesystem::path file) : File(std::move(file)) {}
    void Destroyed() override { std::ofstream(File) << "last words"; }
    std::filesystem::path File;
  };
  auto file = Game.Program().Options.Data / "note";
  Show("Sample", [&](Node& scene) { scene.Add<Saver>(file); });
  Check({{"kill", true}, {"wait Launch", true}});
  EXPECT_FALSE(std::filesystem::exists(file));
}

TEST(Driver, RepeatsARunWithTheSameSeed) {
  auto run = [](std::string seed) {
    Play play(Arguments({"drive", "--seed", seed}));
    EXPECT_TRUE(play.Do("monkey 60"));
    return std::pair(WallClock::UtcNow().Ticks(), Finder::Tree());
  };
  auto first = run("5");
  EXPECT_EQ(run("5"), first);
  // Without this a monkey that ignored the seed would pass as well.
  EXPECT_NE(run("6"), first);
}

}
