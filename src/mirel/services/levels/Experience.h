#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Progress.h"

// What follows from the server's records of levels, experience and rewards. The game never computes a level.
namespace Mirel::Levels {

// How the experience bar moves from one level record to the next.
struct PlayerLevelUpAnimationData {
  static PlayerLevelUpAnimationData Between(const Wire::PlayerLevelModel& previous,
                                            const Wire::PlayerLevelModel& current, int bonusXp);

  bool ShouldAnimate() const { return ExpGained > 0; }

  int ExpGained = 0;
  int BonusExp = 0;
  int AmountOfTimesLeveledUp = 0;
  double StartingPercentage = 0, EndingPercentage = 0;  // 0 to 1, each within its own level
};

// The seasonal missions that the experience has completed.
std::vector<Wire::MissionAddXpResultModel> GetBadgesToReceive(const Wire::XpComputeResultModel&);

}
