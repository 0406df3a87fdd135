#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Json.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Pelto {
struct Notification;
}

namespace Mirel::Notifications {

enum class NotificationTrigger { Unknown, Manual, Timebomb, FixedTime };  // FixedTime is a time of day

// A reminder that is shown on one or more days.
struct NotificationBuilder {
  static constexpr std::string_view StoreName = "Tav.Pelto.Plugins.Notification.Domain.NotificationBuilder";

  bool IsValid() const;
  // Returns one notification for each occurrence. Building it again gives the same ids.
  std::vector<Notification> Build() const;
  DateTime FireDate(int occurrence) const;  // in UTC, counted from now

  Guid Id = Guid::Random();
  std::string Identificador;
  bool Enabled = false;
  std::string Channel;
  Json Data = Json::object();
  NotificationTrigger Trigger{};
  std::string Title, Body;
  TimeSpan Timespan;
  int Ocorrencias = 0;
};
BOOST_DESCRIBE_STRUCT(NotificationBuilder, (),
                      (Id, Identificador, Enabled, Channel, Data, Trigger, Title, Body, Timespan, Ocorrencias))

}
