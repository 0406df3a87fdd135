#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel {

// The running game. It defines the steps of the start, and reacts when the server requires an update, is closed for
// maintenance or refuses the player.
class Application : public BaseApplication {
public:
  void OnNeedToUpdateApp() override;
  void AppInMaintenance() override;
  void InvalidPlayer() override;
  void NothingOpens(const std::string& url) override;

protected:
  void SetupBoot() override;
};

}
