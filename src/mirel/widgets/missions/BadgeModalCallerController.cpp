/*
 * Keeps a queue of badges won through XP results and shows them one dialog at a time, oldest
 * first.
 */
#include "mirel/widgets/missions/BadgeModalCallerController.h"

#include "mirel/services/levels/Experience.h"
#include "mirel/widgets/missions/CollectBadgeModal.h"

namespace Mirel::Missions {

void BadgeModalCallerController::AddMissionBadgesToReceive(const Wire::XpComputeResultModel& gain) {
  for (const auto& completed : Levels::GetBadgesToReceive(gain)) {
    auto badge = Badge::Of(completed.Mission);
    // A mission without a badge is skipped, and so is a badge whose Id is already waiting in the
    // queue.
    if (badge && !std::ranges::count(badgesToReceive_, badge->Id, &Badge::Id)) badgesToReceive_.push_back(*badge);
  }
}

bool BadgeModalCallerController::TryShowMissionBadgeModal(IGenericSceneManager& screen, Action continueAction) {
  if (badgesToReceive_.empty()) return false;
  screen.LegacyPushOverlay(BadgeCollectMission(badgesToReceive_.front(), std::move(continueAction)));
  badgesToReceive_.pop_front();
  return true;
}

}
