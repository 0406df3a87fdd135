#pragma once
#include <deque>

#include "mirel/services/missions/Badge.h"
#include "wire/Progress.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Missions {

// The badges of seasonal missions that the player has yet to receive.
class BadgeModalCallerController {
public:
  void AddMissionBadgesToReceive(const Wire::XpComputeResultModel&);

  // Returns false if there is no badge. The action runs when the dialog has closed.
  bool TryShowMissionBadgeModal(IGenericSceneManager& screen, std::function<void()> continueAction);

private:
  std::deque<Badge> badgesToReceive_;
};

}
