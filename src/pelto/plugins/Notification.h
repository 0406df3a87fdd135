#pragma once
#include <optional>

#include "pelto/json/Json.h"
#include "platform/time/DateTime.h"

namespace Pelto {

// A response is sent as the JSON text {"Response": "<the response, as a JSON text>"}.
struct NotificationResponse {
  static std::optional<NotificationResponse> FromDataText(std::string_view);
  static std::optional<NotificationResponse> FromText(std::string_view);  // reads only the inner text
  std::string ToDataText() const;

  std::string Identificador;
  Json Record;
};

struct Notification {
  int AndroidId() const;  // the device's number for the notification; the same Id always has the same number

  std::string Id, Title, Body, Channel;
  NotificationResponse Data;
  DateTime FireDate;  // in UTC
};

struct ReceivedNotification {
  std::string Id;
  NotificationResponse Data;
  bool NotificationOpened = false;
};

}
