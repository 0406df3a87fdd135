#pragma once
#include <string>
#include <variant>
#include <vector>

#include "platform/device/Journal.h"
#include "platform/object/Object.h"
#include "platform/task/Task.h"

namespace Platform {

// Stands in for a service that counts what players do. Nothing leaves the machine.
//
//   stand-in           fail, refuse
//   analytics-start    unavailable, and with it crash reports and push messages
class UsageReports : public Object {
public:
  using Value = std::variant<std::string, std::int64_t, double>;
  struct Event {
    std::string Name;
    std::vector<std::pair<std::string, Value>> Parameters;
  };

  static UsageReports& Current();

  Task<bool> CheckDependencies();  // true if the service is available
  void LogEvent(Event);            // ignored unless collection is enabled

  bool CollectionEnabled = false;
  Journal<Event> Events;
};

}
