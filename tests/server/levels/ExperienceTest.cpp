/*
 * Checks through a running server how XP adds up and turns into levels, and which rewards then
 * wait to be collected.
 */
#include "tests/server/Playing.h"

namespace Server {

TEST_F(Playing, GetsTheLastPuzzlesXpAgainOnce) {
  auto ask = [&] { return Player.Ask<Wire::GiveMeXpResultModel>(MirelApiEndpoint.PlayerGiveMeXp, {{"xp", "9999"}}); };
  EXPECT_EQ(ask().XpGained, 0);

  auto play = Solution(Fetch(Today));
  Complete(play);
  EXPECT_EQ(ask().XpGained, 40);
  // The bonus is not given again: 40 for the win and 40 asked for stay 80.
  Complete(play);
  EXPECT_EQ(ask().Level.TotalXp, 80);
}

TEST_F(Playing, GetsOneRewardForTwoLevelsAtOnce) {
  // Level 3 starts at 240 XP, so this one win passes two levels.
  Server.Configure("Level.DailyWin", "260");
  Win(Today);
  auto login = Login();
  EXPECT_EQ(login.PlayerLevel.Level, 3);
  ASSERT_EQ(login.PlayerCarteira.ValoresAReceber.size(), 1u);
  EXPECT_EQ(login.PlayerCarteira.ValoresAReceber[0].Valor, 100);
}

TEST_F(Playing, CanBeRaisedToALevel) {
  Server.RaiseLevel(4);
  Server.RaiseLevel(2);
  EXPECT_EQ(Login().PlayerLevel.Level, 4);
  EXPECT_TRUE(Login().PlayerCarteira.ValoresAReceber.empty());
}

}
