#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Notifications {

class NotificationBodyBuilderService : public BaseService {
public:
  using BaseService::BaseService;

  // Returns nothing if the body has a placeholder for games or wins and the player has none.
  std::optional<std::string> BuildNotificationBody(std::string body) const;
};

}
