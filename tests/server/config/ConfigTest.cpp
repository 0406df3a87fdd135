/*
 * Sets single config values by their dotted paths and checks that they reach both the player's
 * login answer and the points for a win.
 */
#include "tests/server/Playing.h"

namespace Server {

TEST_F(Playing, IsConfiguredByPath) {
  struct {
    const char *path, *value;
    bool fits;
  } cases[] = {
      {"Ads.Interstitial.Enabled", "true", true}, {"Ads.Interstitial.InterPostPuzzle.Cooldown", "00:00:07", true},
      {"Chama.Milestones", "[2, 4]", true},       {"Level.DailyWin", "70", true},
      {"Level.DailyWin", "many", false},          {"Level.NightlyWin", "70", false},
  };
  // A value of the wrong type and a path to no field are both refused.
  for (auto [path, value, fits] : cases) EXPECT_EQ(Server.Configure(path, value), fits) << path << " = " << value;

  auto config = Login().Config;
  EXPECT_TRUE(config.Ads.Interstitial.Enabled);
  EXPECT_EQ(config.Ads.Interstitial.InterPostPuzzle.Cooldown, TimeSpan(0, 0, 7));
  EXPECT_EQ(config.Chama.Milestones, std::vector({2, 4}));
  // The refused "many" has left the earlier 70 in place.
  EXPECT_EQ(Win(Today).XpComputeResult.XpGained, 70);
}

}
