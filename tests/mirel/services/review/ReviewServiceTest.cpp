/*
 * Checks that a review request is stored as shown whatever the store's two steps answer, and that
 * the dialog appears just when both succeed, even if late.
 */
#include "mirel/services/review/ReviewService.h"

#include "pelto/database/Single.h"
#include "pelto/plugins/ReviewManager.h"
#include "platform/device/StandIn.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Review {

struct ReviewServiceTest : SignedIn {
  ~ReviewServiceTest() override { StandIn::ResetAll(); }

  std::shared_ptr<ReviewManager> Store = std::make_shared<ReviewManager>();
};

TEST_F(ReviewServiceTest, TheReviewCountsAsShownWhateverTheStoreAnswers) {
  Login.Config.Global.RateUs.Enabled = true;
  Configs.SetConfig(Login.Config);
  World.Utils.PluginManagers.Add(Store);
  auto& service = World.Add<ReviewService>();
  service.LoadReviewInfo();

  using enum Outcome;
  for (auto* step : {"review-request", "review-launch"})
    for (auto [outcome, dialogs] : {std::pair(Silent, 0), {Fail, 0}, {Refuse, 0}, {Late, 1}, {Ok, 1}}) {
      StandIn::ResetAll();
      StandIn::Named(step)->Planned = outcome;
      Store->DialogsShown = 0;
      service.ShowInAppNativeReview();
      // Read before any frame runs, so it does not hang on the store's answer.
      EXPECT_TRUE(First<ReviewInfo>(*World.Utils.Database)->RateUsShown);

      // A hundred frames of 0.1 make ten seconds, time enough for the late answer.
      for (int frame = 0; frame < 100; ++frame) World.Running.Frame(0.1f);
      EXPECT_EQ(Store->DialogsShown, dialogs) << step << " " << int(outcome);
    }
}

}
