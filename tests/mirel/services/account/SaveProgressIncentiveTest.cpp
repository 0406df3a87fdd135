/*
 * Plays fourteen days for each set of rules and lists the days on which the save-progress modal
 * comes up. The config and the linked accounts are set first, then each day a new service gets its
 * streak update, is asked whether to show, and is told when it did.
 */
#include "mirel/services/account/SaveProgressIncentiveService.h"
#include "mirel/services/account/SocialService.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Account {

using SaveProgressIncentiveTest = SignedIn;

TEST_F(SaveProgressIncentiveTest, ComesOnTheDaysOfItsRules) {
  using Days = std::vector<int>;
  struct {
    const char* when;
    bool enabled = true, recurs = true, hides = false;
    LinkedNetworkConnections links;
    Days shown;
  } cases[] = {
      {.when = "declined each time", .shown = {3, 5, 7, 9}},
      {.when = "told not to ask, as soon as it offers that", .hides = true, .shown = {3, 5, 7}},
      {.when = "it doesn't recur", .recurs = false, .shown = {3}},
      {.when = "switched off", .enabled = false},
      {.when = "only a social account is linked", .links = {.FacebookId = "anna"}, .shown = {3, 5, 7, 9}},
      {.when = "a web account is linked", .links = {.GoogleSignInId = "anna"}},
  };
  for (auto& [when, enabled, recurs, hides, links, expected] : cases) {
    // The counts outlive a service, so without this a case would start with the closings of the
    // one before.
    ASSERT_TRUE(World.Utils.Database->ClearData());
    // The first showing comes at streak 3 and the next ones 2 days apart, until the fourth closing
    // ends them: 3, 5, 7, 9.
    Login.Config.Home.SaveProgressModal = {.Enabled = enabled,
                                           .StreakChama = 3,
                                           .RecurrenceEnabled = recurs,
                                           .ModalRecurrenceDays = 2,
                                           .ClosesToShowHideButton = 2,
                                           .ClosesToStopShowing = 4};
    Configs.SetConfig(Login.Config);
    World.Add<SocialService>().SetLinkedSocialNetworks(links);

    Days shown;
    for (int day = 1; day <= 14; day++) {
      auto& incentive = World.Add<SaveProgressIncentiveService>();  // the game starts anew each day
      incentive.OnStreakUpdate();
      if (!incentive.ShouldShowModal()) continue;
      shown.push_back(day);
      // The offer not to ask again comes after two closings, so the hiding player takes it on day
      // 7.
      incentive.OnModalShown(hides && incentive.ShouldShowDontAsk());
    }
    EXPECT_EQ(shown, expected) << when;
  }
}

}
