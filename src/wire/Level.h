#pragma once
#include "wire/Reward.h"

namespace Wire {

struct PlayerLevelModel {
  int Level = 0;
  int TotalXp = 0;
  int CurrentXp = 0;  // the XP earned within this level
  int XpLeftToLevelUp = 0;
  int XpToLevelUp = 0;  // the sum of the two
  double Progress = 0;  // 0 to 1
  RewardModel RewardLevelUp;
};
RECORD(PlayerLevelModel, Level, TotalXp, CurrentXp, XpLeftToLevelUp, XpToLevelUp, Progress, RewardLevelUp)

}
