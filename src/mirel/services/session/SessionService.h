#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel {

// Tells analytics when the player starts the game, leaves it and returns to it.
class SessionService : public BaseService, public IBootable, public IPauseListener {
public:
  using BaseService::BaseService;

  void Start();
  Task<> DidPause() override;
  Task<> DidResume() override;
};

}
