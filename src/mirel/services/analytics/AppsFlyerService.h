#pragma once
#include "mirel/services/social/Conversion.h"
#include "pelto/boot/IBootable.h"
#include "pelto/database/Single.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// Whether an ad brought the player here. Nobody on this device knows.
class AppsFlyerService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void CreateAppsFlyerListeners() { Converted = FirstOrNew<Social::Conversion>(Documents()); }
  void SetManagerConversionDataListener() {}

private:
  std::shared_ptr<Social::Conversion> Converted;
};

}
