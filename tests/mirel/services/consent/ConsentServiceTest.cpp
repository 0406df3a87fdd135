/*
 * Tests when the player is asked for consent and when the game goes on without it. A request
 * fetches the consent state and its text, ShouldShow tells whether to ask, and accepting starts a
 * cooldown that is loaded again in later runs.
 */
#include "mirel/services/consent/ConsentService.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/session/CurrentPlayerFacts.h"
#include "platform/time/WallClock.h"
#include "tests/mirel/Online.h"
#include "tests/mirel/Reported.h"

namespace Mirel::Consent {

struct ConsentTest : Online {
  ConsentTest() {
    World.Add<Account::SocialService>();
    World.AddAs<PlayerFacts, CurrentPlayerFacts>();
    Players.LoadLocalAccount();
    Service.LoadConsentCooldown();
  }
  // The clock is shared by all tests, so it goes back to the day on which this one began.
  ~ConsentTest() override { WallClock::MoveTo(Today); }

  Reported Events{World};
  DateTime Today = WallClock::Today();
  Account::PlayerService& Players = World.Add<Account::PlayerService>();
  ConsentService& Service = World.Add<ConsentService>();
};

TEST_F(ConsentTest, IsAskedForOnceAMonthAtMost) {
  EXPECT_TRUE(World.Wait(Service.TryRequestConsent()).Ok());
  EXPECT_TRUE(Service.ShouldShow());
  EXPECT_FALSE(Service.GetDescription().empty());
  EXPECT_TRUE(World.Wait(Players.TryRegister()).Ok());
  EXPECT_TRUE(World.Wait(Service.TryAcceptConsent()).Ok());

  // The fault serves as a probe: a request fails only if the service really asks the server. After
  // 30 days it doesn't, after 32 it does.
  Server.Faults.Add(Server::Failed, "consent/get");
  for (auto [days, asks] : {std::pair(30, false), {32, true}}) {
    WallClock::MoveTo(Today.AddDays(days));
    Service.LoadConsentCooldown();
    EXPECT_EQ(World.Wait(Service.TryRequestConsent()).Fail(), asks) << days;
  }
}

TEST_F(ConsentTest, NothingIsAcceptedWithoutItsText) {
  // A page of blanks counts as no text, so there is nothing to show.
  Server.RewritePage("en/consent.txt", " \n");
  EXPECT_TRUE(World.Wait(Service.TryRequestConsent()).Fail());
  EXPECT_TRUE(World.Wait(Service.TryRequestConsent()).Ok());
  EXPECT_FALSE(Service.ShouldShow());

  EXPECT_TRUE(World.Wait(Players.TryRegister()).Ok());
  EXPECT_TRUE(World.Wait(Service.TryAcceptConsent()).Ok());
  EXPECT_TRUE(World.Wait(Service.TryRequestConsent()).Ok());
  // The accept call above succeeded without recording anything, so the player is asked again.
  EXPECT_TRUE(Service.ShouldShow());
}

TEST_F(ConsentTest, LetsThePlayerInAfterTwoFailures) {
  for (auto call : {"consent/get", "pages/en/consent.txt"}) Server.Faults.Add(Server::Empty, call);
  EXPECT_TRUE(World.Wait(Service.TryRequestConsent()).Fail());
  // The second try answers Ok with nothing to show, so a broken server can't keep the player out.
  EXPECT_TRUE(World.Wait(Service.TryRequestConsent()).Ok());
  EXPECT_FALSE(Service.ShouldShow());
}

}
