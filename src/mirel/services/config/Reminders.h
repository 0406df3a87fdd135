#pragma once
#include "mirel/services/Mirel.h"
#include "wire/config/NotificationConfig.h"

// What the configuration says about a reminder.
namespace Mirel::Config {

using NotificationConfigElement = Wire::NotificationConfigElementMirelConfig;

struct NotificationMessage {
  std::string Title, Body;
};

// The variants that have both a title and a body.
std::vector<NotificationMessage> NotificationMessages(const NotificationConfigElement&);
bool CanScheduleNotification(const NotificationConfigElement&);

}
