/*
 * Derives what a gain of experience shows from the server's records, without changing them.
 */
#include "mirel/services/levels/Experience.h"

namespace Mirel::Levels {

// From level 3 at 0.8 to level 5 at 0.1 gives two level-ups, so the ending percentage may be below
// the starting one.
PlayerLevelUpAnimationData PlayerLevelUpAnimationData::Between(const Wire::PlayerLevelModel& previous,
                                                               const Wire::PlayerLevelModel& current, int bonusXp) {
  return {.ExpGained = current.TotalXp - previous.TotalXp,
          .BonusExp = bonusXp,
          .AmountOfTimesLeveledUp = current.Level - previous.Level,
          .StartingPercentage = previous.Progress,
          .EndingPercentage = current.Progress};
}

std::vector<Wire::MissionAddXpResultModel> GetBadgesToReceive(const Wire::XpComputeResultModel& result) {
  if (!result.MissionsResult) return {};
  // This is a copy, so erasing leaves the result untouched.
  auto missions = *result.MissionsResult;
  std::erase_if(missions, [](const auto& mission) { return !mission.Completed; });
  return missions;
}

}
