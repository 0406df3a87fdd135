#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Notifications {

// Fills what is known of the player into a reminder.
class NotificationBodyBuilderService : public BaseService {
public:
  using BaseService::BaseService;

  // Nothing if the body speaks of games or wins, and the player has none.
  std::optional<std::string> BuildNotificationBody(std::string body) const;
};

}
