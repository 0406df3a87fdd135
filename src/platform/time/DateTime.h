#pragma once
#include "platform/time/TimeSpan.h"

namespace Platform {

class Culture;

enum class DateTimeKind { Unspecified = 0, Utc = 1, Local = 2 };
enum class DayOfWeek { Sunday, Monday, Tuesday, Wednesday, Thursday, Friday, Saturday };

// Comparisons ignore the kind: 00:00 UTC equals 00:00 local time. Sums stay between MinValue and MaxValue.
class DateTime {
public:
  // MinValue is 01/01/0001 00:00, which stands for "no date".
  static const DateTime MinValue, MaxValue;

  constexpr DateTime() = default;
  // Throws std::out_of_range for a day that doesn't exist.
  DateTime(int year, int month, int day, TimeSpan timeOfDay = {}, DateTimeKind = DateTimeKind::Unspecified);
  static constexpr DateTime FromTicks(std::int64_t, DateTimeKind = DateTimeKind::Unspecified);
  static DateTime FromSystem(std::chrono::system_clock::time_point);  // in UTC

  // Reads ISO 8601. A time with an offset becomes local time. A time without one is of unspecified kind.
  static std::optional<DateTime> Parse(std::string_view);
  std::string ToString() const;
  // Writes a date by a pattern such as "dd/MM/yyyy", or by one letter: d and D for a short and a long date, t and T for
  // the time, g and G for both, O for the form that Parse reads, with all seven decimals. An empty pattern means G.
  // Without a culture, the invariant one is used.
  std::string ToString(std::string_view pattern) const;
  std::string ToString(std::string_view pattern, const Culture&) const;

  int Year() const { return int(Ymd().year()); }
  int Month() const { return int(unsigned(Ymd().month())); }
  int Day() const { return int(unsigned(Ymd().day())); }
  Platform::DayOfWeek DayOfWeek() const { return Platform::DayOfWeek((ticks_ / TimeSpan::TicksPerDay + 1) % 7); }
  constexpr DateTime Date() const { return FromTicks(ticks_ - TimeOfDay().Ticks(), kind_); }
  constexpr TimeSpan TimeOfDay() const { return TimeSpan::FromTicks(ticks_ % TimeSpan::TicksPerDay); }
  constexpr std::int64_t Ticks() const { return ticks_; }
  constexpr DateTimeKind Kind() const { return kind_; }

  static int DaysInMonth(int year, int month);
  // If the new month lacks the day, the result is the month's last day.
  DateTime AddMonths(std::int64_t) const;
  constexpr DateTime AddDays(double days) const { return *this + TimeSpan::FromDays(days); }

  // These use the device's time zone. A date of unspecified kind counts as local in ToUtc and as UTC in ToLocal.
  DateTime ToUtc() const;
  DateTime ToLocal() const;
  TimeSpan UtcOffset() const;
  constexpr DateTime As(DateTimeKind kind) const { return FromTicks(ticks_, kind); }

  friend constexpr DateTime operator+(DateTime a, TimeSpan b) {
    return FromTicks((TimeSpan::FromTicks(a.ticks_) + b).Ticks(), a.kind_);
  }
  friend constexpr DateTime operator-(DateTime a, TimeSpan b) {
    return FromTicks((TimeSpan::FromTicks(a.ticks_) - b).Ticks(), a.kind_);
  }
  friend constexpr TimeSpan operator-(DateTime a, DateTime b) { return TimeSpan::FromTicks(a.ticks_ - b.ticks_); }
  constexpr bool operator==(const DateTime& other) const { return ticks_ == other.ticks_; }
  constexpr auto operator<=>(const DateTime& other) const { return ticks_ <=> other.ticks_; }

private:
  static constexpr std::int64_t LastTick = 3'155'378'975'999'999'999;

  std::chrono::year_month_day Ymd() const;
  std::string Zone() const;  // "Z", "+02:00" or nothing, depending on the kind

  std::int64_t ticks_ = 0;
  DateTimeKind kind_ = DateTimeKind::Unspecified;
};

constexpr DateTime DateTime::FromTicks(std::int64_t ticks, DateTimeKind kind) {
  DateTime date;
  date.ticks_ = ticks < 0 ? 0 : ticks > LastTick ? LastTick : ticks;
  date.kind_ = kind;
  return date;
}

inline constexpr DateTime DateTime::MinValue;
inline constexpr DateTime DateTime::MaxValue = FromTicks(LastTick);

}
