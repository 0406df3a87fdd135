#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Progress.h"

// Helpers that read the server's records of levels, experience and rewards. Only the server computes levels.
namespace Mirel::Levels {

// How the experience bar moves from one level record to the next.
struct PlayerLevelUpAnimationData {
  static PlayerLevelUpAnimationData Between(const Wire::PlayerLevelModel& previous,
                                            const Wire::PlayerLevelModel& current, int bonusXp);

  bool ShouldAnimate() const { return ExpGained > 0; }

  int ExpGained = 0;
  int BonusExp = 0;
  int AmountOfTimesLeveledUp = 0;
  double StartingPercentage = 0, EndingPercentage = 0;  // from 0 to 1, each within its own level
};

// Returns the seasonal missions that were completed by gaining this experience.
std::vector<Wire::MissionAddXpResultModel> GetBadgesToReceive(const Wire::XpComputeResultModel&);

}
