#pragma once
#include "mirel/services/Mirel.h"
#include "wire/config/NotificationConfig.h"

namespace Mirel::Config {

using NotificationConfigElement = Wire::NotificationConfigElementMirelConfig;

struct NotificationMessage {
  std::string Title, Body;
};

// Returns the variants that have both a title and a body.
std::vector<NotificationMessage> NotificationMessages(const NotificationConfigElement&);
bool CanScheduleNotification(const NotificationConfigElement&);

}
