#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// Tells the device's game centre what the player has achieved. There is none here.
class ExternalAchievementsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void TryAuthenticate() {}
};

}
