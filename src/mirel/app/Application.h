#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel {

// What the game does when it comes alive, and when the server closes the door.
class Application : public BaseApplication {
public:
  void OnNeedToUpdateApp() override;
  void AppInMaintenance() override;
  void InvalidPlayer() override;

protected:
  void SetupBoot() override;
};

}
