#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Notifications {

struct NotificationBuilder;

class BackendNotificationService : public BaseService {
public:
  using BaseService::BaseService;

  // Replaces the notifications of the last call. Their times count from now. The trigger Manual is ignored.
  void RescheduleBackendNotifications(std::vector<NotificationBuilder>);
};

}
