#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BaseApplication.h"

namespace Mirel {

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
