#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// Reports to analytics when a session begins, which is at the end of the boot, and when the player leaves the game or
// returns to it.
class SessionService : public BaseService, public IBootable, public IPauseListener {
public:
  using BaseService::BaseService;

  void Start();
  Task<> DidPause() override;
  Task<> DidResume() override;
};

}
