#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Progress.h"

// Only the server computes levels. These functions read its records.
namespace Mirel::Levels {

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
