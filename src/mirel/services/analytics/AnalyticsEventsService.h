#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// Events that come from more than one doing of the player.
class AnalyticsEventsService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
};

}
