#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel {

// Documents that can't be written to the disk stay in memory. This service writes them as soon as that works.
class SavingService : public BaseService, public IShutdownListener {
public:
  explicit SavingService(const ServiceUtils&);
  ~SavingService() override;

  void Shutdown() override;

  Signal<std::error_code> OnFailed;  // not again before everything was saved

private:
  Task<> SaveAgain();

  bool isShutDown_ = false;
};

}
