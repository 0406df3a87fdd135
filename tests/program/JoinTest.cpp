/*
 * Tests two games of which one, the guest, plays on the server of the other, the host. Their data
 * folders lie side by side in one temporary home, and the guest names the host's folder when it
 * first joins. The tests close, kill, copy and restart the games and then look at which screen
 * comes first, what is refused and how many players the host's database holds.
 */
#include <SQLiteCpp/SQLiteCpp.h>
#include <gtest/gtest.h>

#include "tests/program/Game.h"

namespace Outside {

namespace {

constexpr Spot Ok{180, 1005}, Mini{300, 430}, DailyPuzzle{130, 825}, TryAgain{300, 635};
constexpr unsigned Brand = 0x0E8F7E;

struct JoinTest : testing::Test {
  void PlayFirstTime(Game& game) {
    game.WaitForScreen("Consent");
    game.Click(Ok, "home", [&] { return game.HasLoaded("Tab"); });
  }
  void Close(Game& game) {
    game.CloseWindow();
    EXPECT_EQ(game.WaitForEnd(), 0);
  }

  int CountPlayers() const {
    // Reads the host's database directly, since the screens don't tell whether a restart has added
    // a second player.
    SQLite::Database server(Hers + "/server/server.db", SQLite::OPEN_READWRITE);
    return server.execAndGet("SELECT count(*) FROM players").getInt();
  }

  TemporaryFolder Home;
  std::string Hers = Home / "hers", His = Home / "his";
};

}

TEST_F(JoinTest, AGuestComesBackByItself) {
  {
    Game host(Home, {"--log", "--data", Hers});
    // The host must be up before the guest starts, for a guest without its host is refused, as the
    // next block shows.
    host.WaitForScreen("Consent");
    Game guest(Home, {"--log", "--data", His, "--join", Hers});
    PlayFirstTime(guest);
    Close(guest);
    Close(host);
  }
  {
    // Without --join: the guest's own folder has to remember whom it belongs to.
    Game alone(Home, {"--data", His});
    EXPECT_EQ(alone.WaitForRefusal("isn't running"), 1);
  }
  Game host(Home, {"--log", "--data", Hers});
  host.WaitForScreen("Consent");
  Game guest(Home, {"--log", "--data", His});
  guest.WaitForScreen("Tab");
  EXPECT_FALSE(guest.HasLoaded("Consent")) << "he is no new player";
}

// A copy of the host's game listens where the host has been, and the host comes back elsewhere.
TEST_F(JoinTest, AGuestAsksNobodyButItsHost) {
  Game host(Home, {"--log", "--data", Hers});
  host.WaitForScreen("Consent");
  Game guest(Home, {"--log", "--data", His, "--join", Hers});
  PlayFirstTime(guest);
  Close(host);
  auto copied = Home / "copied";
  // Copied after the host has closed, so that its files no longer change.
  std::filesystem::copy(Hers, copied, std::filesystem::copy_options::recursive);
  Game copy(Home, {"--log", "--data", copied});
  copy.WaitForScreen("Consent");

  auto hasPuzzle = [&] { return guest.HasLoaded("CrosswordPuzzle"); };
  auto hasNone = [&] { return guest.Output().contains("getcrosswordmini fails"); };
  guest.Click(Mini, "the menu of the Mini", [&] { return guest.Shows(DailyPuzzle, Brand); });
  // Either outcome ends the wait, so a wrong answer fails at once in the next line and not after
  // minutes.
  guest.Click(DailyPuzzle, "an answer", [&] { return hasPuzzle() || hasNone(); });
  ASSERT_FALSE(hasPuzzle()) << "it is the copy's";

  Game hostAgain(Home, {"--log", "--data", Hers});
  hostAgain.WaitForScreen("Consent");
  guest.Click(TryAgain, "the puzzle", hasPuzzle);
}

// Of two that start together as well, and again after a crash.
TEST_F(JoinTest, AFolderIsOpenInOneWindowOnly) {
  {
    Game one(Home, {"--log", "--data", Hers}), other(Home, {"--log", "--data", Hers});
    auto isRefused = [](const Game& game) { return game.Errors().contains("Mirel is already open"); };
    // It doesn't matter which game does the waiting: a refused one stays open until Escape and so
    // doesn't count as ended.
    one.WaitFor("a single window", [&] { return isRefused(one) || isRefused(other); });
    auto& refused = isRefused(one) ? one : other;
    EXPECT_EQ(refused.WaitForRefusal("Mirel is already open"), 1);
    PlayFirstTime(&refused == &one ? other : one);
  }
  // The winner was never closed. Leaving the block killed it, which is the crash.
  Game again(Home, {"--log", "--data", Hers});
  again.WaitForScreen("Tab");
  EXPECT_EQ(CountPlayers(), 1);
}

TEST_F(JoinTest, AGameThatHasLostItsDocumentsKnowsItsPlayer) {
  {
    Game game(Home, {"--log", "--data", Hers});
    PlayFirstTime(game);
    Close(game);
  }
  // The server's folder lies beside this one and stays, and with it the player.
  std::filesystem::remove_all(Hers + "/pelto");
  Game game(Home, {"--log", "--data", Hers});
  game.WaitForScreen("Tab");
  EXPECT_EQ(CountPlayers(), 1);
}

}
