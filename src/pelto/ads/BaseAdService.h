#pragma once
#include "pelto/ads/PlacementServices.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

struct AdServiceConfig;

// Starts the ad network, and owns the managers of the three ad types. A game derives from it and names its placements.
class BaseAdService : public BaseService, public IShutdownListener {
public:
  explicit BaseAdService(const ServiceUtils&);

  void Shutdown() override;

protected:
  // Fails with the error of a configuration that is not valid; no ads are shown then.
  Task<> PrepareAndStart(AdServiceConfig);

  AdManagers managers_;
};

}
