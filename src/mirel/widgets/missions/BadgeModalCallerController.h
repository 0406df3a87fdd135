#pragma once
#include <deque>

#include "mirel/services/missions/Badge.h"
#include "wire/Progress.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Missions {

// The badges of seasonal missions that wait to be handed over, one dialog each.
class BadgeModalCallerController {
public:
  void AddMissionBadgesToReceive(const Wire::XpComputeResultModel&);  // of the missions it completed; each once

  // Opens the dialog of the next badge; false if none waits. The action runs when that dialog is gone.
  bool TryShowMissionBadgeModal(IGenericSceneManager& screen, std::function<void()> continueAction);

private:
  std::deque<Badge> badgesToReceive_;
};

}
