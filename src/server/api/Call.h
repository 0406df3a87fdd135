#pragma once
#include <string>

#include "platform/time/DateTime.h"
#include "server/Server.h"

namespace Server {

class Analytics;
class Pages;
class Players;

// What a handler may use: who asks in which language, and what the server has at hand.
struct Call {
  std::string Language, Country;
  DateTime Now;  // in UTC, on the day that the server was told

  Players& Everyone;
  Analytics& Events;
  const Server::Pages& Pages;
};

}
