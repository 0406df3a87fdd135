#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// Reports to analytics that a session begins (at the end of the boot), and that the player leaves the game or returns.
class SessionService : public BaseService, public IBootable, public IPauseListener {
public:
  using BaseService::BaseService;

  void Start();
  Task<> DidPause() override;
  Task<> DidResume() override;
};

}
