/*
 * Picks the usable texts of a reminder, and lets it be scheduled only if it is enabled and has at
 * least one.
 */
#include "mirel/services/config/Reminders.h"

#include "platform/text/Text.h"

namespace Mirel::Config {

std::vector<NotificationMessage> NotificationMessages(const NotificationConfigElement& reminder) {
  std::vector<NotificationMessage> messages = {
      {reminder.Title1, reminder.Body1}, {reminder.Title2, reminder.Body2}, {reminder.Title3, reminder.Body3}};
  // If only Body2 is blank, variants 1 and 3 remain, in that order.
  std::erase_if(messages, [](const auto& message) { return IsBlank(message.Title) || IsBlank(message.Body); });
  return messages;
}

bool CanScheduleNotification(const NotificationConfigElement& reminder) {
  return reminder.Enabled && !NotificationMessages(reminder).empty();
}

}
