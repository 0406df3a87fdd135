#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Account {

// Signs in with a Facebook account.
class FacebookService : public BaseService {
public:
  using BaseService::BaseService;

  // Nothing is reported for a player who hasn't signed in with it, which nobody can on this device.
  void LogPurchaseEvent(std::string_view /*eventName*/, double /*value*/, std::string_view /*currency*/) {}
};

}
