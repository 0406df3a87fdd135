/*
 * Splits a player's total XP into a level and the progress within it.
 */
#include "server/rules/Levels.h"

namespace Server {

namespace {

constexpr int Coins = 50;

int XpToLeave(int level) { return std::min(60 + 40 * level, 1000); }

}

Wire::PlayerLevelModel LevelOf(int totalXp) {
  // With 250 XP, level 1 takes 100 and level 2 takes 140, so level 3 begins with 10 of 180.
  int level = 1, xp = totalXp;
  while (xp >= XpToLeave(level)) xp -= XpToLeave(level++);

  int whole = XpToLeave(level);
  Wire::PlayerLevelModel result;
  result.Level = level;
  result.TotalXp = totalXp;
  result.CurrentXp = xp;
  result.XpLeftToLevelUp = whole - xp;
  result.XpToLevelUp = whole;
  result.Progress = double(xp) / whole;
  result.RewardLevelUp.Coins = Coins;
  return result;
}

}
