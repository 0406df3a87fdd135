/*
 * Replaces the planned notifications that the server defines and leaves the others alone.
 */
#include "mirel/services/notifications/BackendNotificationService.h"

#include "mirel/services/schedule/Schedule.h"

namespace Mirel::Notifications {

void BackendNotificationService::RescheduleBackendNotifications(std::vector<NotificationBuilder> builders) {
  auto isOfServer = [](const NotificationBuilder& builder) {
    return builder.Trigger == NotificationTrigger::Timebomb || builder.Trigger == NotificationTrigger::FixedTime;
  };
  Schedule schedule(Utils);
  // The same test picks what is cancelled and what is added, so reminders with the trigger Manual
  // survive this call.
  schedule.Cancel(isOfServer);
  for (auto& builder : builders)
    if (isOfServer(builder)) schedule.Add(std::move(builder));
}

}
