#include "tests/server/Guest.h"
#include "wire/Login.h"

namespace Server {

using Wire::MirelApiEndpoint;

struct SignIn : WithServer {
  Guest NewPlayer() {
    Guest guest(Running);
    guest.Token = guest.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister).Token;
    return guest;
  }
  static auto Link(const Guest& player, std::string_view name = "anna") {
    return player.Ask<Wire::PlayerSocialConnectModel>(MirelApiEndpoint.LinkGoogleSignIn,
                                                      {{"gsiToken", fmt::format("stub:gsi:{}", name)}});
  }
  static auto Links(const Guest& player) {
    return player.Ask<Wire::PlayerRefreshModel>(MirelApiEndpoint.PlayerRefresh);
  }
  static auto Accept(Guest player, const Wire::PlayerOnConflictModel& offer) {
    player.Token = offer.Token;
    return player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, {{"dataDoPlayer", "2026-12-10T12:00:00Z"}});
  }

  PuzzleServer Running{Settings};
  bool Started = Running.Start();
};

TEST_F(SignIn, TakesOnlyACodeOfThatNetwork) {
  auto player = NewPlayer();
  for (auto* code : {"", "anna", "stub:gsi:", "stub:apple:anna"})
    EXPECT_EQ(player.Ask("social/link-gsi", {{"gsiToken", code}, {"identityToken", "stub:gsi:anna"}})["Ok"], false)
        << code;
  EXPECT_EQ(Links(player).GoogleSignInId, "");

  EXPECT_FALSE(Link(player).Conflict);
  EXPECT_FALSE(Link(player).Conflict) << "a repetition";
  EXPECT_EQ(Links(player).GoogleSignInId, "anna");
}

TEST_F(SignIn, LeavesASavedGameItsName) {
  auto saved = NewPlayer();
  Link(saved);
  saved.Ask("player/receivefreecoins", {{"coins", "50"}});
  auto keen = NewPlayer();
  Running.SetCoins(5000);

  for (auto* attempt : {"with an answer that is lost", "with one that comes"}) {
    auto conflict = Link(keen).Conflict.value();
    EXPECT_TRUE(conflict.ShouldRecover) << attempt;
    EXPECT_EQ(Links(keen).GoogleSignInId, "") << attempt;
    EXPECT_EQ(Links(saved).GoogleSignInId, "anna") << attempt;

    auto recovered = keen;
    recovered.Token = conflict.Token;
    EXPECT_EQ(Links(recovered).Id, Links(saved).Id) << attempt;
  }
}

// Otherwise nobody could open it any more, once another game is played on this device.
TEST_F(SignIn, OpensAGameAgainAfterSigningOut) {
  auto saved = NewPlayer(), sister = NewPlayer();
  Link(saved);
  saved.Ask("player/receivefreecoins", {{"coins", "50"}});
  EXPECT_EQ(saved.Ask<Wire::PlayerRefreshModel>(MirelApiEndpoint.UnlinkGoogleSignIn).GoogleSignInId, "");

  EXPECT_EQ(Link(sister).Conflict.value().NameOfCaller, "") << "hers will be lost";
  Link(sister, "bella");
  sister.Ask(MirelApiEndpoint.UnlinkGoogleSignIn.Uri);
  auto conflict = Link(sister).Conflict.value();
  EXPECT_EQ(conflict.NameOfCaller, "bella");
  EXPECT_EQ(conflict.Id, Links(saved).Id);
  EXPECT_EQ(Links(saved).GoogleSignInId, "") << "she may decline";
  EXPECT_EQ(Accept(sister, conflict).GoogleSignInId, "anna") << "and is signed in again";
}

TEST_F(SignIn, OpensAGameByEachNameThatItHasHad) {
  auto player = NewPlayer(), sister = NewPlayer();
  Link(player);
  player.Ask("player/receivefreecoins", {{"coins", "50"}});
  player.Ask(MirelApiEndpoint.UnlinkGoogleSignIn.Uri);
  player.Ask(MirelApiEndpoint.LinkGoogleSignIn.Uri, {{"gsiToken", "stub:gsi:carla"}});
  EXPECT_EQ(Links(player).GoogleSignInId, "carla");

  auto conflict = Link(sister).Conflict.value();
  EXPECT_EQ(conflict.Id, Links(player).Id);
  EXPECT_EQ(Links(player).GoogleSignInId, "carla") << "she may decline";
  for (int login = 0; login < 2; ++login) EXPECT_EQ(Accept(sister, conflict).GoogleSignInId, "anna");
}

TEST_F(SignIn, OpensAGameByItsNameAtEveryNetwork) {
  auto atGames = [](const Guest& player) {
    return player.Ask<Wire::PlayerSocialConnectModel>(MirelApiEndpoint.LinkGooglePlayGames,
                                                      {{"authCode", "stub:google:anna"}});
  };
  auto late = NewPlayer(), saved = NewPlayer(), sister = NewPlayer();
  Link(late);
  saved.Ask("player/receivefreecoins", {{"coins", "50"}});
  EXPECT_FALSE(atGames(saved).Conflict);
  EXPECT_EQ(Link(sister).Conflict.value().Id, Links(saved).Id);
  EXPECT_FALSE(Link(saved).Conflict) << "it is their own";
}

TEST_F(SignIn, TakesTheNameOfAnAccountInWhichNothingHasHappened) {
  auto unused = NewPlayer(), player = NewPlayer();
  Link(unused);
  EXPECT_FALSE(Link(player).Conflict);
  EXPECT_EQ(Links(unused).GoogleSignInId, "");
  EXPECT_EQ(Links(player).GoogleSignInId, "anna");

  player.Ask(MirelApiEndpoint.Sudoku.GetUnlimited.Uri);
  EXPECT_EQ(Link(unused).Conflict.value().Id, Links(player).Id) << "a puzzle is begun";
}

}
