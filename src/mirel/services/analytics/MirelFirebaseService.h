#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// Starts the usage and crash reports. Crash reports say who plays and which screen was open.
class MirelFirebaseService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Initialize();  // succeeds even if the reports can't start
  void SetUserId();
  static void SetCurrentSceneKey(std::string scene);
  void Shutdown() override;
};

}
