#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// An instant, with the time that a clock showed and that clock's offset from UTC. Comparisons look at the instant.
class DateTimeOffset {
public:
  constexpr DateTimeOffset() = default;
  DateTimeOffset(DateTime clock) : DateTimeOffset(clock, clock.UtcOffset()) {}
  constexpr DateTimeOffset(DateTime clock, TimeSpan offset)
      : clockTime_(clock.As(DateTimeKind::Unspecified)), offset_(offset) {}

  // ISO 8601, always written with the offset. A text without an offset is read in the device's time zone.
  static std::optional<DateTimeOffset> Parse(std::string_view);
  std::string ToString() const;
  // Works as DateTime::ToString does, but an empty pattern writes the offset too.
  std::string ToString(std::string_view pattern) const;
  std::string ToString(std::string_view pattern, const Culture&) const;

  constexpr DateTime ClockTime() const { return clockTime_; }
  constexpr DateTime Date() const { return clockTime_.Date(); }
  constexpr TimeSpan Offset() const { return offset_; }
  constexpr DateTime Utc() const { return (clockTime_ - offset_).As(DateTimeKind::Utc); }
  DateTime Local() const { return Utc().ToLocal(); }

  friend constexpr DateTimeOffset operator+(DateTimeOffset a, TimeSpan b) { return {a.clockTime_ + b, a.offset_}; }
  friend constexpr DateTimeOffset operator-(DateTimeOffset a, TimeSpan b) { return {a.clockTime_ - b, a.offset_}; }
  friend constexpr TimeSpan operator-(DateTimeOffset a, DateTimeOffset b) { return a.Instant() - b.Instant(); }
  friend constexpr bool operator==(DateTimeOffset a, DateTimeOffset b) { return a.Instant() == b.Instant(); }
  friend constexpr auto operator<=>(DateTimeOffset a, DateTimeOffset b) { return a.Instant() <=> b.Instant(); }

private:
  constexpr TimeSpan Instant() const { return TimeSpan::FromTicks(clockTime_.Ticks()) - offset_; }

  DateTime clockTime_;
  TimeSpan offset_;
};

}
