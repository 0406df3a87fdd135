/*
 * Tests several players, and several windows, on one home without a host to join. Each game is
 * started with the same home, so what one run leaves behind is what the next one finds. The number
 * of rows in the server's database shows whether a player was recognized or made anew.
 */
#include <SQLiteCpp/SQLiteCpp.h>
#include <gtest/gtest.h>

#include <fstream>

#include "tests/program/Game.h"

namespace Outside {

namespace {

constexpr Spot Ok{180, 1005};

struct PlayersTest : testing::Test {
  void PlayFirstTime(Game& game) {
    game.WaitForScreen("Consent");
    game.Click(Ok, "home", [&] { return game.HasLoaded("Tab"); });
  }
  void Close(Game& game) {
    game.CloseWindow();
    EXPECT_EQ(game.WaitForEnd(), 0);
  }

  int CountPlayers() const {
    // The game's environment puts its data below share in the home.
    SQLite::Database server(Home / "share/mirel/server/server.db", SQLite::OPEN_READWRITE);
    return server.execAndGet("SELECT count(*) FROM players").getInt();
  }

  TemporaryFolder Home;
};

}

// One window is closed, the other one killed.
TEST_F(PlayersTest, TwoPlaySideBySide) {
  {
    Game hers(Home, {"--log"}), his(Home, {"--log", "--player", "Ben"});
    PlayFirstTime(hers);
    PlayFirstTime(his);
    his.Kill();
    Close(hers);
  }
  // Another spelling of the option and of the name must still lead to the same player, or there
  // would be three in the end.
  Game hers(Home, {"--log"}), his(Home, {"--log", "--player=ben"});
  for (auto* game : {&hers, &his}) {
    game->WaitForScreen("Tab");
    EXPECT_FALSE(game->HasLoaded("Consent")) << "it is no new player";
  }
  EXPECT_EQ(CountPlayers(), 2);
}

// Of two that start together as well, and again after a crash.
TEST_F(PlayersTest, AFolderIsOpenInOneWindowOnly) {
  {
    Game one(Home, {"--log"}), other(Home, {"--log"});
    auto isRefused = [](const Game& game) { return game.Errors().contains("Mirel is already open"); };
    one.WaitFor("a single window", [&] { return isRefused(one) || isRefused(other); });
    auto& refused = isRefused(one) ? one : other;
    // Which of the two wins is left open; the loser must leave with code 1.
    EXPECT_EQ(refused.WaitForRefusal("Mirel is already open"), 1);
    PlayFirstTime(&refused == &one ? other : one);
  }
  // The winner was killed at the end of the block, not closed, and must not leave the folder
  // locked.
  Game again(Home, {"--log"});
  again.WaitForScreen("Tab");
  EXPECT_EQ(CountPlayers(), 1);
}

TEST_F(PlayersTest, AGameThatHasLostItsDocumentsKnowsItsPlayer) {
  auto folder = Home / "share/mirel/pelto";
  auto play = [&] {
    Game game(Home, {"--log"});
    PlayFirstTime(game);
    Close(game);
  };
  play();
  // Opening a file this way empties it, so nothing but this word remains in it.
  for (auto& file : std::filesystem::directory_iterator(folder / "dm")) std::ofstream(file.path()) << "damaged";
  play();
  std::filesystem::remove_all(folder);
  // Consent is asked for again after each loss, yet the server must find the player it has.
  play();
  EXPECT_EQ(CountPlayers(), 1);
}

}
