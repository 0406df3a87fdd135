/*
 * Opens windows of the game on one data folder, each with a name, and checks which account every
 * one of them gets. Play starts a server for a name, registers, logs in and runs the test's own
 * steps. A name that returns finds its account again unless that was erased. The later tests sign
 * in by a name, which can lead to a game that belongs to another window.
 */
#include "server/LocalServer.h"

#include "pelto/settings/ResponseKey.h"
#include "tests/server/Guest.h"
#include "wire/Account.h"

namespace Server {

namespace {

struct LocalServerTest : testing::Test {
  // Opens a window for this player, who has no documents, and plays until the game is home.
  Guid Play(const std::string& name, const std::function<void(const Guest&)>& then = [](auto&) {}) {
    auto server = StartLocalServer(ASSETS, Data.Path, name);
    Guest player(*server);
    // Must follow the start, since on the first day the folder has no key before it.
    player.CipherKey = ReadResponseKey(ResponseKeyFile(Data.Path));
    // Each window registers when it opens; a name that was here before gets its old account back.
    auto account = player.Ask<Wire::PlayerRegisterModel>(Wire::MirelApiEndpoint.PlayerRegister);
    player.Token = account.Token;
    EXPECT_EQ(player.Ask("player/login", {{"dataDoPlayer", "2026-12-27T00:00:00-03:00"}})["Ok"], true);
    then(player);
    return account.Id;
  }
  // Makes an account count as used. A sign-in may take the name from one in which nothing has
  // happened.
  static void Earn(const Guest& player) { player.Ask("player/receivefreecoins", {{"coins", "50"}}); }
  // Returns whose game is offered, or nothing if the player's own one has the name now.
  static Guid SignIn(const Guest& player, const char* name) {
    Json proof{{"gsiToken", fmt::format("stub:gsi:{}", name)}};
    auto conflict = player.Ask<Wire::PlayerSocialConnectModel>(Wire::MirelApiEndpoint.LinkGoogleSignIn, proof).Conflict;
    return conflict ? conflict->Id : Guid();
  }

  TemporaryFolder Data;
};

}

// Also on the first day, when there is neither a key nor a file.
TEST_F(LocalServerTest, SeveralWindowsOpenTogether) {
  const std::array<std::string, 4> names = {"", "Ben", "Ana", "Işıl"};
  std::array<Guid, 4> accounts;
  {
    std::vector<std::jthread> windows;
    // i is copied because the loop moves on while the threads run; each of them writes to its own
    // element of accounts.
    for (std::size_t i = 0; i < names.size(); i++) windows.emplace_back([&, i] { accounts[i] = Play(names[i]); });
  }
  EXPECT_EQ(std::set(accounts.begin(), accounts.end()).size(), names.size());
  // Starts once more only to count: four names have made four accounts, and the windows that
  // opened together left none over.
  EXPECT_EQ(StartLocalServer(ASSETS, Data.Path, "")->CountAccounts(), int(names.size()));
}

TEST_F(LocalServerTest, AFolderWithoutDocumentsGoesOnWithItsAccount) {
  auto hers = Play(""), his = Play("Ben");
  EXPECT_EQ(Play("Ben"), his);
  EXPECT_EQ(Play(""), hers);
  // Erasing the account also frees the name, so the next window for Ben begins anew, while the
  // unnamed one keeps its account.
  Play("Ben", [](const Guest& ben) { EXPECT_EQ(ben.Ask("player/erasedata")["Ok"], true); });
  EXPECT_NE(Play("Ben"), his);
  EXPECT_EQ(Play(""), hers);
}

TEST_F(LocalServerTest, TheNameOfAPlayersWindowOpensTheGameAtASignIn) {
  auto inges = Play("omainge", Earn);
  auto hers = Play("", [&](const Guest& player) {
    Earn(player);
    // Oma-Inge and the window's name omainge count as the same name.
    EXPECT_EQ(SignIn(player, "Oma-Inge"), inges);
    EXPECT_EQ(SignIn(player, "anna"), Guid());
  });
  // This window opens after the sign-in above took the name anna, and must not win it back by
  // earning coins.
  Play("anna", Earn);
  Play("omainge", [&](const Guest& player) {
    EXPECT_EQ(SignIn(player, "anna"), hers) << "who had the name first";
    EXPECT_EQ(SignIn(player, "Oma Inge"), Guid()) << "it is her own";
  });
}

TEST_F(LocalServerTest, ANameThatWasTakenFromAnUnusedWindowOpensOneGame) {
  // Nothing is earned here yet, so the sign-in below can take the name without a conflict.
  Play("annamaria");
  auto named = Play("", [](const Guest& player) {
    Earn(player);
    EXPECT_EQ(SignIn(player, "anna maria"), Guid());
  });
  // The window is used only now, after its name has gone; the name must still lead to a single
  // game, the one that signed in.
  Play("annamaria", Earn);
  Play("ben", [&](const Guest& player) { EXPECT_EQ(SignIn(player, "anna maria"), named); });
}

}
