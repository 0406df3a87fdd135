#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// An instant, and the clock that told it. Comparisons look at the instant.
class DateTimeOffset {
public:
  constexpr DateTimeOffset() = default;
  DateTimeOffset(DateTime clock) : DateTimeOffset(clock, clock.UtcOffset()) {}
  constexpr DateTimeOffset(DateTime clock, TimeSpan offset)
      : Clock(clock.As(DateTimeKind::Unspecified)), Ahead(offset) {}

  // ISO 8601, always written with the offset. Read without one, it is the device's.
  static std::optional<DateTimeOffset> Parse(std::string_view);
  std::string ToString() const;
  // As DateTime does; an empty pattern writes the offset too.
  std::string ToString(std::string_view pattern) const;
  std::string ToString(std::string_view pattern, const Culture&) const;

  constexpr DateTime ClockTime() const { return Clock; }
  constexpr DateTime Date() const { return Clock.Date(); }
  constexpr TimeSpan Offset() const { return Ahead; }
  constexpr DateTime Utc() const { return (Clock - Ahead).As(DateTimeKind::Utc); }
  DateTime Local() const { return Utc().ToLocal(); }

  friend constexpr DateTimeOffset operator+(DateTimeOffset a, TimeSpan b) { return {a.Clock + b, a.Ahead}; }
  friend constexpr DateTimeOffset operator-(DateTimeOffset a, TimeSpan b) { return {a.Clock - b, a.Ahead}; }
  friend constexpr TimeSpan operator-(DateTimeOffset a, DateTimeOffset b) { return a.Instant() - b.Instant(); }
  friend constexpr bool operator==(DateTimeOffset a, DateTimeOffset b) { return a.Instant() == b.Instant(); }
  friend constexpr auto operator<=>(DateTimeOffset a, DateTimeOffset b) { return a.Instant() <=> b.Instant(); }

private:
  constexpr TimeSpan Instant() const { return TimeSpan::FromTicks(Clock.Ticks()) - Ahead; }

  DateTime Clock;
  TimeSpan Ahead;
};

}
