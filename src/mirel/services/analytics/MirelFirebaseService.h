#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// Starts usage and crash reports, and keeps the latter informed of who plays, and where in the game.
class MirelFirebaseService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Initialize();  // succeeds also when the reports can't start
  void SetUserId();
  static void SetCurrentSceneKey(std::string scene);
  void Shutdown() override;
};

}
