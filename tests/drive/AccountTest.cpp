#include <fmt/ranges.h>

#include "drive/Play.h"
#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/review/ReviewInfo.h"
#include "pelto/database/Database.h"
#include "pelto/settings/ResponseKey.h"
#include "platform/device/AchievementBoard.h"
#include "platform/device/Attribution.h"
#include "platform/device/Clipboard.h"
#include "platform/device/CrashReports.h"
#include "platform/device/StandIn.h"
#include "platform/device/UsageReports.h"
#include "platform/files/Files.h"
#include "server/PuzzleServer.h"

namespace Drive {

namespace {

using Account::SocialLoginType;

// What a script can't see: files, logs, and what the device was told.
struct AccountTest : testing::Test {
  // Every test starts with a working games service. A test that needs DeviceAccount has to refuse
  // the service and restart first.
  AccountTest() { Do({"device games-service ok", "config Global.ShowFacebookLoginButton = true"}); }
  // A line that fails ends this call and skips the lines after it, but the calling test goes on.
  void Do(std::initializer_list<std::string> lines) {
    for (auto& line : lines) ASSERT_TRUE(Game.Do(line)) << line;
  }
  void OpenSettings() { Do({"home", "tap Gear", "tap MoreSettings"}); }
  // Needs the settings on the screen. It waits until the modal has gone, so that another Link can
  // follow at once.
  void Link(const std::string& button) {
    Do({"tap " + button, "type anna", "tap SignInSheet/SignIn", "tap AccountSavedModal/Ok", "gone AccountSavedModal"});
  }

  Account::AccountInfo Credentials() { return Game.Service<Account::PlayerService>().Player().AccountInfo; }
  // Looked up at each use, so no reference is held across a restart.
  Account::SocialService& Social() { return Game.Service<Account::SocialService>(); }
  std::filesystem::path Data() { return Game.Program().Options.Data; }
  // Removes only the game's own folder. The server's data lies beside it and survives, so the old
  // account can still be found.
  void Reinstall() {
    std::filesystem::remove_all(Data() / "pelto");
    Do({"kill", "home"});
  }

  // Members are built before the constructor's body runs, so Do can already use the game there.
  Play Game{Arguments({"drive", "--size", "270x480"})};
};

// All texts that the stand-ins for crash and usage reports were given since the last start.
std::string DeviceReports() {
  auto crashes = CrashReports::Current()->Read();
  auto texts = fmt::format("{} {} {} {}", crashes.UserId, fmt::join(crashes.CustomKeys | std::views::values, " "),
                           fmt::join(crashes.Breadcrumbs, " "), fmt::join(crashes.Errors, " "));
  // Only parameters that hold text are collected; numbers are passed over.
  for (auto& event : UsageReports::Current().Events)
    for (auto& [name, value] : event.Parameters)
      if (auto* text = std::get_if<std::string>(&value)) texts += *text;
  return texts;
}

}

// Takes each way to sign in through four outcomes that don't go smoothly, and expects the settings
// to be usable after each one.
TEST_F(AccountTest, NoSignInLeavesThePlayerWaiting) {
  struct {
    const char *standIn, *button;
    bool asksFirst;  // the sheet comes before the stand-in is asked
  } cases[] = {
      {"web-sign-in", "WebAccount", false},      {"games-sign-in", "GamesAccount", false},
      {"games-code", "GamesAccount", true},      {"social-sign-in", "SocialAccount", false},
      {"social-profile", "SocialAccount", true}, {"device-sign-in", "DeviceAccount", false},
  };
  OpenSettings();
  for (auto [standIn, button, asksFirst] : cases) {
    // This button is there when the games service refuses, and the game has to start anew to
    // notice. The restart leaves the settings, so they are opened again.
    if (std::string_view(button) == "DeviceAccount") {
      Do({"device games-service refuse", "restart"});
      OpenSettings();
    }
    for (std::string outcome : {"fail", "refuse", "silent", "late"}) {
      SCOPED_TRACE(fmt::format("{} {}", standIn, outcome));
      Social().LogoutFromSdks();
      Do({fmt::format("device {} {}", standIn, outcome), fmt::format("tap {}", button)});
      if (asksFirst) Do({"type anna", "tap SignInSheet/SignIn"});

      // If the sheet came first, the late answer still completes the sign-in. Otherwise the sheet
      // appears while the answer is awaited, and it must still close after 900 frames.
      if (outcome == "late" && asksFirst) Do({"tap AccountSavedModal/Ok"});
      if (outcome == "late" && !asksFirst) Do({"see SignInSheet", "frames 900", "tap SignInSheet/Close"});
      // A failure and a silence are reported in a toast. A refusal needs no further tap.
      if (outcome == "fail" || outcome == "silent") Do({"tap Toast"});
      // A tap on an ordinary row shows that nothing covers the settings any longer.
      Do({"tap SoundRow"});
    }
    Do({fmt::format("device {} ok", standIn)});
  }
}

// The player must keep the same account at a start, even if the linked networks fail, refuse,
// answer late or never answer.
TEST_F(AccountTest, TheGameStartsWhateverTheNetworksDo) {
  OpenSettings();
  Link("GamesAccount");
  Link("SocialAccount");
  auto id = Credentials().Id;

  auto startWith = [&](std::initializer_list<const char*> standIns) {
    for (auto outcome : {Outcome::Fail, Outcome::Refuse, Outcome::Late, Outcome::Silent}) {
      for (auto* name : standIns) StandIn::Named(name)->Planned = outcome;
      Do({"restart", "wait Tab"});
      EXPECT_EQ(Credentials().Id, id);
    }
    for (auto* name : standIns) StandIn::Named(name)->Planned = Outcome::Ok;
  };
  // The groups run one after the other because a sign-in that fails would keep the later steps,
  // such as the code or the profile, from being reached.
  startWith({"games-sign-in", "social-start"});
  startWith({"games-code", "social-token", "social-profile", "achievements"});
  Do({"device games-service refuse"});
  startWith({"device-sign-in", "game-centre"});
}

TEST_F(AccountTest, AStartCanLeaveThePlayerSignedOutOfTheGamesService) {
  OpenSettings();
  Link("GamesAccount");
  EXPECT_FALSE(Social().PlayGamesHandler->UserId().empty());
  // This choice has to outlast the restart, after which the user id is empty although the account
  // was linked.
  Social().PlayGamesHandler->SetSilentLoginAllowed(false);
  Do({"restart", "home"});
  EXPECT_TRUE(Social().PlayGamesHandler->UserId().empty());
}

TEST_F(AccountTest, AGameThatIsInstalledAgainFindsItsAccountUnasked) {
  OpenSettings();
  Link("GamesAccount");
  auto id = Credentials().Id;
  Reinstall();
  EXPECT_EQ(Credentials().Id, id) << "by the games account";

  // With the games service refused, it can't be what finds the account the second time.
  Do({"device games-service refuse", "restart", "home"});
  Reinstall();
  EXPECT_EQ(Credentials().Id, id) << "by the keychain";
  // The server still has one account, so no reinstallation created another on the way.
  Do({"expect accounts = 1"});
}

// Runs twice, as GamesAccount and DeviceAccount depend on opposite answers from the games service.
TEST_F(AccountTest, ErasingLeavesNothingOnEitherSide) {
  Files files(Data());
  for (auto [gamesService, account] : {std::pair("ok", "GamesAccount"), std::pair("refuse", "DeviceAccount")}) {
    Do({fmt::format("device games-service {}", gamesService), "restart", "open mini", "solve"});
    OpenSettings();
    for (auto* button : {"WebAccount", account, "SocialAccount"}) Link(button);
    // Copied before the erasure, since the game has other credentials afterwards.
    auto [id, token] = Credentials();
    auto device = files.ReadText("pelto/device-id").value();

    Do({"tap ManageData", "tap ManageDataModal/Proceed", "tap EraseDataModal/Proceed", "see \"Before you play\"",
        "expect accounts = 0"});
    // The list covers the whole data folder, so the server's files are searched as well as the
    // game's.
    auto paths = files.List("", "*", Depth::Tree).value();
    for (auto& path : paths)
      for (auto& trace : {id.ToString(), token.ToString(), device, std::string("anna")})
        EXPECT_FALSE(files.ReadBytes(path).value().contains(trace)) << path << " holds " << trace;

    Do({"home", "expect streak = 0"});
    EXPECT_NE(Credentials().Id, id);
  }
}

// The erasure may be announced only when the local files are gone too, and the player can try
// again until then.
TEST_F(AccountTest, AnErasureIsOverOnceTheDiskHasObeyedToo) {
  OpenSettings();
  // The second database, in a folder of its own, serves only to work out the file name of the
  // collection.
  auto store = Data() / "pelto/dm" / Database(Data() / "other").CollectionName(Review::ReviewInfo::StoreName);
  std::filesystem::remove(store);
  // A folder with something in it takes the file's place, and a plain remove fails on a folder
  // that isn't empty.
  std::filesystem::create_directories(store / "in the way");
  Do({"tap ManageData", "tap ManageDataModal/Proceed", "tap EraseDataModal/Proceed", "see FilesStay",
      "tap FilesStay/Ok", "frames 30", "see FilesStay"});

  // With the obstacle gone, the same button that failed before completes the erasure.
  std::filesystem::remove_all(store);
  Do({"tap FilesStay/Ok", "see \"Your data is erased\"", "see \"Before you play\""});
}

TEST_F(AccountTest, AnInvitationCountsOnceItIsOut) {
  auto count = [] {
    return std::ranges::count(UsageReports::Current().Events, "share_button_click", &UsageReports::Event::Name);
  };
  // The player is given a name first, and then returns to the tab with the Invite button.
  Do({"home", "tap SocialTab", "tap PlayerName", "type Anna", "tap Submit", "see Next", "home", "tap SocialTab"});
  // Without a link there is no share sheet, and the event must not be counted.
  Do({"device invite-link fail", "tap Invite", "frames 60", "gone ShareSheet"});
  EXPECT_EQ(count(), 0);
  Do({"device invite-link ok", "tap Invite", "see ShareSheet"});
  EXPECT_EQ(count(), 1);

  // Returning false stands for a window that couldn't be opened because Ben already has one.
  Attribution::Current().OpenWindow = [](auto&, auto&) { return false; };
  Do({"type Ben", "key Enter", "see \"Ben’s window is already open\"", "key Enter", "gone OpenAlready"});
}

// The two services are fed differently: the games service gets steps and percentages but no
// scores, the device's own service gets percentages and a weekly score.
TEST_F(AccountTest, AchievementsReachTheDeviceOfAPlayerWhoIsSignedInThere) {
  OpenSettings();
  // Nothing may be sent before the player has signed in.
  EXPECT_TRUE(AchievementBoard::Current().Percentages.empty());

  Link("GamesAccount");
  Do({"open mini", "solve", "home"});
  EXPECT_EQ(AchievementBoard::Current().Steps.size(), 4) << "two for playing, one for the game, one for winning";
  EXPECT_EQ(AchievementBoard::Current().Percentages.size(), 3) << "the first win, two streaks";
  EXPECT_TRUE(AchievementBoard::Current().Scores.empty());

  Do({"device games-service refuse", "restart", "open password", "solve", "home"});
  // Fetched after the restart, so the reference is to the board that is current now.
  auto& board = AchievementBoard::Current();
  EXPECT_TRUE(board.Highlights);
  EXPECT_EQ(board.Loaded, (std::vector<std::string>{"achievements", "weekly_xp"}));
  // One password puzzle has been solved, which makes 10 percent of this achievement.
  EXPECT_DOUBLE_EQ(board.Percentages["play_password_10"], 10);
  EXPECT_GT(board.Scores["weekly_xp"], 0);
}

// Collects all that is logged, shared or reported during a long session, and then searches it for
// the account's token and the response key.
TEST_F(AccountTest, NothingThatIsSaidOrSharedOpensTheAccount) {
  std::string said;
  // Lines can be logged from several threads, and they all append to the same string.
  std::mutex mutex;
  // ListenWith returns the former listener, and each line is passed on to it, so it still hears
  // everything.
  Log::Listener log = Log::ListenWith([&](const LogOrigin& origin, std::string_view text) {
    log(origin, text);
    std::lock_guard lock(mutex);
    said += text;
  });
  std::string shared;
  Outside::OpenWith([&](const std::string& address) {
    shared += address;
    return true;
  });

  OpenSettings();
  // An answer that can't be read makes the game log the failed request, which is when a secret
  // could slip into the log.
  Do({"server garble social/link-gsi", "tap WebAccount", "type anna", "tap SignInSheet/SignIn", "see Toast",
      "server on"});
  for (auto* button : {"WebAccount", "GamesAccount", "SocialAccount"}) Link(button);
  Do({"tap EmailUs", "tap CopyId", "open mini", "solve", "wait PuzzleComplete", "tap Collect", "tap Share",
      "frames 60"});
  shared += Clipboard::Text() + Social().GetSdkUserIds() + Account::ToString(Social().Links());
  Game.Seconds(61);  // events go to the server once a minute
  // Read before the restart below, because the reports cover only the time since the last start.
  auto reported = DeviceReports();

  // A start with answers that can't be read.
  Do({"server mistype player/login", "restart", "see \"Try again\"", "server on", "home"});
  // Puts the former listener back before the strings and the mutex that the new one uses go out of
  // scope.
  Log::ListenWith(log);

  reported += DeviceReports();
  reported += Files(Data()).ReadBytes("server/server.db").value();
  auto key = LoadResponseKey(ResponseKeyFile(Data()), "http://127.0.0.1");
  // Each of the three collections must hold something expected. If one were empty, the search for
  // secrets below would pass without proving anything.
  EXPECT_TRUE(said.contains("social/link-gsi"));
  EXPECT_TRUE(reported.contains("social_login_result"));
  EXPECT_TRUE(shared.contains("mailto:"));
  for (auto secret : {Credentials().Token.ToString(), key.ToString(), std::string("stub")})
    for (auto* text : {&said, &shared, &reported}) EXPECT_FALSE(text->contains(secret)) << secret;
}

}
