#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel {
struct BasePuzzle;
}

namespace Mirel::Notifications {

// Reminds the player of his puzzles. This device has no place for reminders yet.
class NotificationService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;

  Task<> TryAuthorize() { return Ready(); }
  std::string GetAuthorizationStatus() const { return "Denied"; }  // or "Authorized"
  void LoadNotifications() {}
  void OnPuzzleComplete(const BasePuzzle&) {}
  void CancelAllNotifications() {}
  void Shutdown() override {}
};

}
