#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Notifications {

// What the server sends while the game isn't running.
class BackendNotificationService : public BaseService {
public:
  using BaseService::BaseService;
};

}
