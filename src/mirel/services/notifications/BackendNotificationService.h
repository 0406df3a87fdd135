#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Notifications {

struct NotificationBuilder;

// Schedules the notifications that only the server knows.
class BackendNotificationService : public BaseService {
public:
  using BaseService::BaseService;

  // They replace those of the last call, and count from now. Builders with the trigger Manual are left alone.
  void RescheduleBackendNotifications(std::vector<NotificationBuilder>);
};

}
