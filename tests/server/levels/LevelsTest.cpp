/*
 * Checks at which XP total a level begins and how much is left to the next.
 */
#include "server/levels/Experience.h"

namespace Server {

TEST(Levels, TakeLongerAndLonger) {
  // Level 1 takes 100 XP and later ones 40 more each time, until level 24 takes 1000 instead of
  // 1020.
  struct {
    int totalXp, level, currentXp, left;
  } cases[] = {{0, 1, 0, 100},   {99, 1, 99, 1},       {100, 2, 0, 140},
               {240, 3, 0, 180}, {12420, 24, 0, 1000}, {13420, 25, 0, 1000}};
  for (auto [totalXp, level, currentXp, left] : cases) {
    auto made = LevelOf(totalXp);
    EXPECT_EQ(std::tuple(made.Level, made.CurrentXp, made.XpLeftToLevelUp), std::tuple(level, currentXp, left));
    EXPECT_DOUBLE_EQ(made.Progress, double(currentXp) / (currentXp + left));
  }
}

}
