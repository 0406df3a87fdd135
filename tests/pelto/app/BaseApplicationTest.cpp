/*
 * Builds an application with two services and a scene manager, then checks when pauses are passed
 * on, how a restart takes everything down and when services can be looked up. Services write into
 * one shared book, whose order is what the tests compare.
 */
#include "pelto/app/BaseApplication.h"

#include "pelto/scene/SceneManager.h"
#include "platform/device/Outside.h"
#include "tests/LoggedExceptions.h"
#include "tests/pelto/scene/TestStage.h"

namespace Pelto {

namespace {

// Its Shutdown throws on purpose. The tests allow the logged exception, and Watchman's note shows
// that one failure doesn't keep the others from shutting down.
struct Clerk : IService, IPauseListener, IShutdownListener {
  explicit Clerk(Book& notes) : Notes(notes) {}
  Task<> DidPause() override { return Note("pause"); }
  Task<> DidResume() override { return Note("resume"); }
  void Shutdown() override { throw std::runtime_error("can't"); }
  Task<> Note(const char* what) {
    Notes.push_back(what);
    return Ready();
  }

  Book& Notes;
};

struct Watchman : IService, IShutdownListener {
  explicit Watchman(Book& notes) : Notes(notes) {}
  // Tells destruction apart from shutdown, so that the order of both can be checked.
  ~Watchman() override { Notes.push_back("gone"); }
  void Shutdown() override { Notes.push_back("shutdown"); }

  Book& Notes;
};

class QuietScene : public BaseScene {};

class EmptyApplication : public BaseApplication {
public:
  void OnNeedToUpdateApp() override {}
  void AppInMaintenance() override {}
  void InvalidPlayer() override {}

protected:
  void SetupBoot() override {}
};

struct FirstScreen : ISceneData {
  std::string SceneName() const override { return "First"; }
};

struct ApplicationTest : ::testing::Test {
  ApplicationTest() {
    Running.Scenes.Define("Bootstrapper", [this](Node&) { Notes.push_back("start"); });
    Running.Scenes.Define("First", [](Node& scene) { Builder(scene).Sheet().Add<QuietScene>(); });
    auto& home = Running.Scenes.Persistent().AddChild("TavApplication");
    App = home.Add<EmptyApplication>();
    App->AddService<Clerk>(Notes);
    App->AddService<Watchman>(Notes);
    // Closes the registration: services can be fetched from here on, but none can be added.
    App->ServicesRegistrationFinished();

    auto& back = App->RegisterManager(home.AddChild("BackManager").Add<BackManager>());
    auto& alerts = home.AddChild("Alerts").Add<AlertManager>().Init(*App, back);
    auto& lasting = home.AddChild("Ddol").AddChild("DdolScene").Add<QuietScene>();
    auto& camera = home.AddChild("MainCamera").Add<Camera>();
    App->RegisterManager(home.AddChild("Scenes").Add<SceneManager>().Init({App.Get(), back, alerts, camera}, lasting));
  }

  void LookAway() {
    Running.SetPaused(true);
    Running.SetPaused(false);
  }

  // Declared before the engine and so destroyed after it, because the services still write here as
  // they go.
  Book Notes;
  Engine Running;
  Ref<EmptyApplication> App;
};

}

TEST_F(ApplicationTest, TellsOfPausesThatItDidNotCause) {
  AllowException("shut down: can't");
  LookAway();
  EXPECT_EQ(Notes, Book()) << "nothing is there yet that could pause";
  App->StartApp(FirstScreen()).Detach();
  LookAway();
  EXPECT_EQ(Notes, (Book{"pause", "resume"}));

  // Pretends that the page was opened, without a browser. The opener is shared, so the previous
  // one is put back at the end.
  auto before = Outside::OpenWith([](auto&) { return true; });
  App->OpenUrl("https://example.com");
  // Sent away by the application itself, so this pause and its resume are swallowed; the next pair
  // counts again.
  LookAway();
  EXPECT_EQ(Notes.size(), 2u) << "the player was sent away and came back";
  LookAway();
  EXPECT_EQ(Notes.size(), 4u);

  App->OpenUrl("https://example.com");
  // A press shows that the player never left, which ends the waiting for his return.
  Running.Input.Press(0, PointerDevice::Mouse, {1, 1});
  LookAway();
  EXPECT_EQ(Notes.size(), 6u) << "the page opened beside the game, and he went on playing";

  App->OpenUrl("https://example.com");
  // While quitting, the pause is told even though a page was just opened, as no return will
  // follow.
  Running.Quitting = true;
  Running.SetPaused(true);
  EXPECT_EQ(Notes.size(), 7u) << "he closed the window from the page";
  Outside::OpenWith(before);
}

TEST_F(ApplicationTest, StartsOverOnceWithNothingLeft) {
  AllowException("shut down: can't");
  App->ResetApp();
  // A second call before the next frame must not bring a second start.
  App->ResetApp();
  for (int i = 0; i < 3; i++) Running.Frame(0.016f);
  EXPECT_EQ(Notes, (Book{"shutdown", "gone", "start"}));
  EXPECT_FALSE(App);
}

TEST_F(ApplicationTest, FindsServicesWhenAllAreThere) {
  AllowException("shut down: can't");
  EXPECT_NO_THROW(App->GetService<Clerk>());
  // Services are found by the class they were added as, not by a base.
  EXPECT_THROW(App->GetService<IService>(), std::out_of_range);
  EXPECT_THROW(App->AddService<Watchman>(Notes), std::logic_error);

  auto& other = Running.Scenes.Persistent().AddChild("Other").Add<EmptyApplication>();
  other.AddService<Clerk>(Notes);
  EXPECT_THROW(other.GetService<Clerk>(), std::logic_error);
}

}
