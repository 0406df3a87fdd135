/*
 * Checks how gained levels and experience are kept and reported. A mission update passes through
 * to the level service, which holds the difference from the level set before as a gain, until a
 * level request succeeds.
 */
#include "mirel/services/levels/PlayerLevelService.h"

#include "mirel/services/coins/WalletService.h"
#include "mirel/services/missions/MissionsService.h"
#include "tests/mirel/Reported.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Levels {

struct PlayerLevelTest : SignedIn {
  Reported Events{World};
  PlayerLevelService& Levels = World.Add<PlayerLevelService>();
  Coins::WalletService& Wallet = World.Add<Coins::WalletService>();
  Missions::MissionsService& Missions = World.Add<Missions::MissionsService>();
};

TEST_F(PlayerLevelTest, AGainIsShownUntilTheNextRefresh) {
  Levels.SetLevel({.Level = 1, .TotalXp = 50, .Progress = 0.5});
  EXPECT_FALSE(Levels.GetLevelUpAnimationData().ShouldAnimate());

  Missions.UpdateMissionsState({.Level = {.Level = 3, .TotalXp = 330, .Progress = 0.25}, .BonusXp = 30},
                               Wire::WalletModel{.ValorConsolidado = 75}, {});
  EXPECT_EQ(Wallet.Coins(), 75);

  // A failed request must neither lose the level already known nor end the gain as a refresh
  // would.
  Server.Faults.Add(Server::Failed);
  EXPECT_TRUE(World.Wait(Levels.GetAdditionalXp(50)).Fail());
  EXPECT_EQ(World.Wait(Levels.RequestPlayerLevel()).Data.Level, 3);
  auto gain = Levels.GetLevelUpAnimationData();
  // The gain is the whole difference, 330 - 50 = 280, with the bonus of 30 not taken off.
  EXPECT_EQ(gain.ExpGained, 280);
  EXPECT_EQ(gain.BonusExp, 30);
  EXPECT_EQ(gain.AmountOfTimesLeveledUp, 2);
  EXPECT_EQ(gain.StartingPercentage, 0.5);
  EXPECT_EQ(gain.EndingPercentage, 0.25);

  Server.Faults.Mend();
  EXPECT_TRUE(World.Wait(Levels.RequestPlayerLevel()).Ok());
  EXPECT_FALSE(Levels.GetLevelUpAnimationData().ShouldAnimate());
}

TEST_F(PlayerLevelTest, ExperienceIsReportedOnceADay) {
  struct {
    int day, totalXp;
    Reported::Texts reported;
  } logins[] = {
      {5, 40, {"xp_earned_daily 40 True 2026-03-05"}},
      {5, 90, {}},
      {8, 140, {"xp_earned_daily 100 False 2026-03-05"}},
      {9, 140, {"xp_earned_daily 0 False 2026-03-08"}},
  };
  // Day 8 counts from the last report, not the last total: 140 - 40 = 100, despite the 90 between.
  // Its date is the previous report's day.
  for (const auto& [day, totalXp, reported] : logins) {
    WallClock::MoveTo({2026, 3, day});
    Levels.SetLevel({.TotalXp = totalXp});
    EXPECT_EQ(Events.Take(), reported);
  }
}

}
