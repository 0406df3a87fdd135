#pragma once
#include "platform/text/Scanner.h"
#include "platform/time/DateTime.h"

namespace Platform {

// Reads "hh:mm[:ss[.fffffff]]", up to 24 hours.
std::optional<TimeSpan> ReadTimeOfDay(Scanner&);
std::string OffsetText(TimeSpan);

// A time as it is written in ISO 8601: what the clock showed, and the clock's offset if the text contains it.
struct WrittenMoment {
  DateTime Clock;                  // its kind is Utc if the text ends with "Z"
  std::optional<TimeSpan> Offset;  // 0 if the text ends with "Z"

  static std::optional<WrittenMoment> Read(std::string_view);
};

}
