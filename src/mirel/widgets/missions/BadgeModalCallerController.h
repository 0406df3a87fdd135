#pragma once
#include <deque>

#include "mirel/services/missions/Badge.h"
#include "wire/Progress.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Missions {

// The badges of seasonal missions that the player has yet to receive. Each has its own dialog.
class BadgeModalCallerController {
public:
  // Adds the badges of the completed missions; none is added twice.
  void AddMissionBadgesToReceive(const Wire::XpComputeResultModel&);

  // Opens the dialog of the next badge. Returns false if there is none. The action runs when the dialog has closed.
  bool TryShowMissionBadgeModal(IGenericSceneManager& screen, std::function<void()> continueAction);

private:
  std::deque<Badge> badgesToReceive_;
};

}
