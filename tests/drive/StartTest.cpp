/*
 * Covers three things about starting the game: what it writes to its log, what it says when it
 * can't run, and what it doesn't wait for. The first and last test play through the driver, while
 * the second starts the program directly with options of its own.
 */
#include "drive/Play.h"
#include "mirel/services/account/PlayerService.h"
#include "pelto/app/BaseApplication.h"
#include "tests/platform/TemporaryFolder.h"

namespace Drive {

namespace {

struct Listener final : Pelto::ILoggerSink {
  void I(const std::string& log) override { Heard += log + "\n"; }
  void E(const std::string& log) override { Heard += log + "\n"; }

  std::string Heard;
};

}

// Whoever reads the log must not get at the account.
TEST(Start, TellsNobodyTheToken) {
  Play play(Arguments({"drive", "--size", "270x480"}));
  auto listener = std::make_shared<Listener>();
  // Added before the first tap, so that the log of the login is caught.
  play.Program().Lines.RegisterLoggerSink(listener);
  ASSERT_TRUE(play.Do("tap OK") && play.Do("wait Tab"));

  auto* application = play.Program().Running.Tree.Root().FindBelow<Pelto::BaseApplication>();
  // This number has to change whenever a boot object is added or removed.
  EXPECT_EQ(application->Boot.AllBootObjects().size(), 43);
  auto& player = application->GetService<Mirel::Account::PlayerService>().Player();
  // Shows that the listener did hear the login. Otherwise an empty log would pass the search for
  // the token below.
  EXPECT_NE(listener->Heard.find("LoginService"), std::string::npos);
  // The token can be written in two ways, and neither may appear.
  for (auto& secret : {player.AccountInfo.Token.ToString(), player.AccountInfo.Token.Digits()})
    EXPECT_EQ(listener->Heard.find(secret), std::string::npos);
}

// A server elsewhere has a key that only its people can give.
TEST(Start, SaysWhatIsMissing) {
  TemporaryFolder data;
  Mirel::Program game({.Assets = ASSETS,
                       .Data = data.Path,
                       .ServerUrl = "https://mirel.example",
                       .Width = 270,
                       .Height = 480,
                       .Hidden = true});
  EXPECT_TRUE(Driver().WaitFor([] { return Finder::Seen("Mirel has to stop"); }));
  EXPECT_NE(Finder::Tree().find("The server https://mirel.example enciphers its answers. Ask for its key"),
            std::string::npos)
      << Finder::Tree();
}

// It only wants to know whether a begun puzzle is completed.
TEST(Start, DoesntWaitForAResult) {
  Play play(Arguments({"drive", "--size", "270x480"}));
  // The completion is cut off, so the puzzle is still open at the next start. Its result is then
  // held back, and the home page must come within ten seconds all the same.
  for (auto step : {"open password", "server cut calendar/completepassword", "solve", "see \"Try again\"",
                    "server hold calendar/getpasswordplayresult", "kill"})
    ASSERT_TRUE(play.Do(step)) << step;
  EXPECT_TRUE(play.WaitFor([] { return Finder::ActiveScene() == "Tab"; }, /*seconds=*/10));
}

}
