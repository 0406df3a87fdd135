#pragma once
#include <optional>

#include "pelto/json/Json.h"
#include "platform/time/DateTime.h"

namespace Pelto {

// What a notification carries for the game. It travels as the JSON text {"Response": "<this, as a JSON text>"}.
struct NotificationResponse {
  static std::optional<NotificationResponse> FromDataText(std::string_view);
  static std::optional<NotificationResponse> FromText(std::string_view);  // the inner text alone
  std::string ToDataText() const;

  std::string Identificador;
  Json Record;
};

struct Notification {
  int AndroidId() const;  // by which the device knows it; the same for the same Id in every run

  std::string Id, Title, Body, Channel;
  NotificationResponse Data;
  DateTime FireDate;  // in UTC
};

struct ReceivedNotification {
  std::string Id;
  NotificationResponse Data;
  bool NotificationOpened = false;  // the player has tapped it
};

}
