#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Ads {

// No ads are shown here.
class AdService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;

  void Initialize() {}
  void ChangeSoundSettings(bool) {}
  void Shutdown() override {}
};

}
