/*
 * Turns one reminder into separate notifications, whose ids join the builder's id and the
 * occurrence's number. Nothing random goes in while building, so a later Build names the same
 * notifications again.
 */
#include "mirel/services/schedule/NotificationBuilder.h"

#include "pelto/plugins/Notification.h"
#include "platform/text/Text.h"
#include "platform/time/WallClock.h"

namespace Mirel::Notifications {

bool NotificationBuilder::IsValid() const {
  return !IsBlank(Identificador) && !IsBlank(Title) && Data.is_object() && Trigger > NotificationTrigger::Unknown &&
         Trigger <= NotificationTrigger::FixedTime && Timespan >= TimeSpan::Zero && Ocorrencias > 0;
}

std::vector<Notification> NotificationBuilder::Build() const {
  std::vector<Notification> notifications;
  // A disabled builder gives an empty list, even if it is valid.
  for (int occurrence = 0; Enabled && occurrence < Ocorrencias; ++occurrence)
    notifications.push_back({.Id = fmt::format("{}_{}", Id.ToString(), occurrence),
                             .Title = Title,
                             .Body = Body,
                             .Channel = Channel,
                             .Data = {Identificador, Data},
                             .FireDate = FireDate(occurrence)});
  return notifications;
}

DateTime NotificationBuilder::FireDate(int occurrence) const {
  // Occurrences count from now: a Timespan of 2 hours fires after 2 hours, then after 4.
  if (Trigger != NotificationTrigger::FixedTime) return WallClock::UtcNow() + Timespan * (occurrence + 1);
  auto first = WallClock::Today() + Timespan;
  // A time of day that has passed starts tomorrow: 09:00 asked for at 10:00 first fires tomorrow
  // at 09:00, and occurrence 2 fires two days after that.
  if (first <= WallClock::Now()) first = first.AddDays(1);
  return first.AddDays(occurrence).ToUtc();
}

}
