#pragma once
#include "platform/text/Scanner.h"
#include "platform/time/DateTime.h"

namespace Platform {

// The parts that the text forms of lengths, dates and instants have in common.

// "hh:mm[:ss[.fffffff]]", below 24 hours.
std::optional<TimeSpan> ReadTimeOfDay(Scanner&);
// "+02:00"
std::string OffsetText(TimeSpan);

// A moment in ISO 8601: what the clock showed, and whose clock it was if the text says so.
struct WrittenMoment {
  DateTime Clock;                  // of the kind UTC after a "Z"
  std::optional<TimeSpan> Offset;  // zero after a "Z"

  static std::optional<WrittenMoment> Read(std::string_view);
};

}
