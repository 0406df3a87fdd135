#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"
#include "platform/object/Signal.h"

namespace Mirel {

// Documents that can't be written to the disk stay in memory. This service tries again until they are written.
class SavingService : public BaseService, public IShutdownListener {
public:
  explicit SavingService(const ServiceUtils&);
  ~SavingService() override;

  void Shutdown() override;

  Signal<std::error_code> OnFailed;  // emitted again only after everything was saved in between

private:
  Task<> SaveAgain();

  bool isShutDown_ = false;
};

}
