/*
 * Describes a dated event with named parameters.
 */
#pragma once
#include <map>

#include "platform/time/DateTime.h"
#include "wire/Record.h"

namespace Wire {

struct AnalyticsEvent {
  std::string Name;
  DateTime Date;  // in UTC
  // A parameter may be null, and still keeps its key.
  std::map<std::string, std::optional<std::string>> Parameters;
};
RECORD(AnalyticsEvent, Name, Date, Parameters)

}
