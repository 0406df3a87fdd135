#pragma once
#include "pelto/ads/PlacementServices.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

struct AdServiceConfig;

class BaseAdService : public BaseService, public IShutdownListener {
public:
  explicit BaseAdService(const ServiceUtils&);

  void Shutdown() override;

protected:
  // Fails if the configuration isn't valid. No ads are shown then.
  Task<> PrepareAndStart(AdServiceConfig);

  AdManagers managers_;
};

}
