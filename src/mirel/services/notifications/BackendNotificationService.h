#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Notifications {

struct NotificationBuilder;

// Schedules the notifications that the server asks for.
class BackendNotificationService : public BaseService {
public:
  using BaseService::BaseService;

  // Replaces the notifications of the last call. Their times count from now. Builders with the trigger Manual are
  // ignored.
  void RescheduleBackendNotifications(std::vector<NotificationBuilder>);
};

}
