#include <SQLiteCpp/SQLiteCpp.h>
#include <gtest/gtest.h>

#include "tests/program/Game.h"

namespace Outside {

namespace {

constexpr Spot Ok{180, 1005};

struct JoinTest : testing::Test {
  void PlayFirstTime(Game& game) {
    game.WaitForScreen("Consent");
    game.Click(Ok, "home", [&] { return game.HasLoaded("Tab"); });
  }
  void Close(Game& game) {
    game.CloseWindow();
    EXPECT_EQ(game.WaitForEnd(), 0);
  }

  TemporaryFolder Home;
  std::string Hers = Home / "hers", His = Home / "his";
};

}

TEST_F(JoinTest, AGuestComesBackByItself) {
  {
    Game host(Home, {"--log", "--data", Hers});
    host.WaitForScreen("Consent");
    Game guest(Home, {"--log", "--data", His, "--join", Hers});
    PlayFirstTime(guest);
    Close(guest);
    Close(host);
  }
  {
    Game alone(Home, {"--data", His});
    EXPECT_EQ(alone.WaitForEnd(), 1);
    EXPECT_TRUE(alone.Errors().contains("isn't running")) << alone.Errors();
  }
  Game host(Home, {"--log", "--data", Hers});
  host.WaitForScreen("Consent");
  Game guest(Home, {"--log", "--data", His});
  guest.WaitForScreen("Tab");
  EXPECT_FALSE(guest.HasLoaded("Consent")) << "he is no new player";
}

// Of two that start together as well, and again after a crash.
TEST_F(JoinTest, AFolderIsOpenInOneWindowOnly) {
  {
    Game one(Home, {"--log", "--data", Hers}), other(Home, {"--log", "--data", Hers});
    auto isRefused = [](const Game& game) { return game.Errors().contains("Mirel is already open"); };
    one.WaitFor("a single window", [&] { return isRefused(one) || isRefused(other); });
    auto& refused = isRefused(one) ? one : other;
    EXPECT_EQ(refused.WaitForEnd(), 1);
    PlayFirstTime(&refused == &one ? other : one);
  }
  Game again(Home, {"--log", "--data", Hers});
  again.WaitForScreen("Tab");
  SQLite::Database server(Hers + "/server/server.db", SQLite::OPEN_READWRITE);
  EXPECT_EQ(server.execAndGet("SELECT count(*) FROM players").getInt(), 1);
}

}
