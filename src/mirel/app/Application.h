#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel {

// How the game starts, and what it does when the server wants an update, is in maintenance or refuses the player.
class Application : public BaseApplication {
public:
  void OnNeedToUpdateApp() override;
  void AppInMaintenance() override;
  void InvalidPlayer() override;

protected:
  void SetupBoot() override;
};

}
