#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// From the end of the boot on: the player is here, leaves and comes back.
class SessionService : public BaseService, public IBootable, public IPauseListener {
public:
  using BaseService::BaseService;

  void Start();
  Task<> DidPause() override;
  Task<> DidResume() override;
};

}
