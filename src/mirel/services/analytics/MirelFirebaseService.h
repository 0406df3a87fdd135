#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// Crash reports and measurements of another company, which isn't here.
class MirelFirebaseService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;

  Task<ServiceResponse<>> Initialize() { return Ready(Success()); }
  void SetUserId() {}
  void Shutdown() override {}
};

}
