#include "tests/server/Guest.h"
#include "wire/Account.h"

namespace Server {

using Wire::MirelApiEndpoint;

struct SignIn : WithServer {
  Guest NewPlayer() {
    Guest guest(Running);
    guest.Token = guest.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister).Token;
    return guest;
  }
  static auto Link(const Guest& player) {
    return player.Ask<Wire::PlayerSocialConnectModel>(MirelApiEndpoint.LinkGoogleSignIn,
                                                      {{"gsiToken", "stub:gsi:anna"}});
  }
  static auto Links(const Guest& player) {
    return player.Ask<Wire::PlayerRefreshModel>(MirelApiEndpoint.PlayerRefresh);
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

TEST_F(SignIn, HandsOutATokenOnlyForTheAccountThatIsPlayedOn) {
  auto keen = NewPlayer();
  Running.RaiseLevel(2);
  auto idle = NewPlayer();
  Link(idle);

  auto conflict = Link(keen).Conflict.value();
  EXPECT_FALSE(conflict.ShouldRecover);
  EXPECT_EQ(conflict.Token, Guid());
  EXPECT_EQ(Links(idle).GoogleSignInId, "");

  conflict = Link(idle).Conflict.value();
  EXPECT_TRUE(conflict.ShouldRecover);
  EXPECT_EQ(conflict.Level, 2);
  idle.Token = conflict.Token;
  EXPECT_EQ(Links(idle).Id, Links(keen).Id);
}

}
