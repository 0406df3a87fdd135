/*
 * Checks which callbacks the game's error and update alerts call and which buttons they offer. The
 * fixture first taps through a new player's start until the Tab scene is there, and each test then
 * opens an alert from code and works it with script lines. Callbacks leave a trace in a local
 * string or counter, which is compared at the end.
 */
#include "drive/Play.h"
#include "mirel/app/Application.h"
#include "mirel/screens/launch/LaunchScene.h"
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "mirel/widgets/alerts/FatalErrorAlert.h"
#include "pelto/alert/AlertManager.h"

#include "platform/device/Outside.h"
#include "tests/LoggedExceptions.h"

namespace Drive {

namespace {

using namespace Mirel;

struct AlertsTest : testing::Test {
  AlertsTest() {
    Do("tap OK");
    Do("wait Tab");
  }
  // A failed ASSERT_TRUE leaves only this function, so the test goes on and still reaches its last
  // lines, such as putting back the opener.
  void Do(const std::string& line) { ASSERT_TRUE(Game.Do(line)) << line; }
  Mirel::Application& Application() { return *Game.Program().Running.Tree.Root().FindBelow<Mirel::Application>(); }

  Play Game{Arguments({"drive", "--size", "270x480"})};
};

}

TEST_F(AlertsTest, ACancelableErrorRetriesOrCancelsOnce) {
  struct {
    const char *step, *outcome;
  } cases[] = {{"tap \"Try again\"", "retry"}, {"tap CloseAlert", "cancel"}, {"back", "cancel"}};
  for (auto [step, outcome] : cases) {
    // Appending shows a callback that runs twice: "retryretry" wouldn't equal "retry".
    std::string done;
    Alerts::ShowCancelableError(
        Application(), Failure(PeltoSupportCode::Unknown), [&] { done += "retry"; }, [&] { done += "cancel"; });
    Do("frames 30");
    Do(step);
    Do("gone ErrorAlert");
    EXPECT_EQ(done, outcome) << step;
  }
}

TEST_F(AlertsTest, AForcedUpdateStaysAndLeadsToTheStore) {
  int opened = 0;
  // OpenWith hands back the opener it replaces. It has to be put in again before the test ends,
  // because the new one refers to the local `opened`.
  auto before = Outside::OpenWith([&](auto&) { return ++opened > 0; });

  Application().OnNeedToUpdateApp();
  Do("back");
  Do("frames 30");
  Do("see \"Time for an update\"");
  Do("tap \"Get the update\"");
  Do("wait Launch");
  Outside::OpenWith(before);
  EXPECT_EQ(opened, 1);
}

TEST_F(AlertsTest, AFatalErrorOffersOnlyContact) {
  std::string done;
  // The text is never empty after the append, so this opener always reports success. The expected
  // "mail called" also fixes the order: mail first, callback second.
  auto before = Outside::OpenWith([&](auto&) { return !(done += "mail ").empty(); });
  auto error = std::make_exception_ptr(std::runtime_error("broken"));
  auto& alert = Application().GetManager<AlertManager>().Create<Alerts::FatalErrorAlert>();
  alert.Setup("Step", error, [&] { done += "called"; });
  Do("back");
  Do("frames 30");
  Do("see \"Mirel has to stop\"");
  Do("gone \"Try again\"");
  Do("gone CloseAlert");
  Do("tap \"Report by e-mail\"");
  Outside::OpenWith(before);
  EXPECT_EQ(done, "mail called");
}

// A second launch finds the boot finished, which is an error outside all its steps.
TEST_F(AlertsTest, AnErrorBetweenTheStepsOfTheStartIsFatalToo) {
  AllowException("apenas inicializável");
  Game.Allowed.push_back("apenas inicializável");
  Do("frames 60");
  Application().GetManager<SceneManager>().Replace(Launch::LaunchSceneData(Application().Boot));
  Do("see \"Mirel has to stop\"");
}

}
