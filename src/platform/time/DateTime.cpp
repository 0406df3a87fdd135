/*
 * Builds, reads, writes and converts dates that are held as ticks since the first day of the year
 * 1. Calendar work goes through std::chrono by way of Ymd, while offsets come from the time zone
 * functions and are added to or taken from the ticks. FromTicks is where results are clamped to
 * the supported range.
 */
#include "platform/time/DateTime.h"

#include "platform/text/Culture.h"
#include "platform/time/DatePattern.h"
#include "platform/time/TimeText.h"
#include "platform/time/TimeZone.h"

namespace Platform {

using namespace std::chrono;

static constexpr sys_days FirstDay{year(1) / 1 / 1};

static DateTime AtInstant(TimeSpan utc) {
  return DateTime::FromTicks((utc + OffsetAtInstant(utc)).Ticks(), DateTimeKind::Local);
}

DateTime::DateTime(int year, int month, int day, TimeSpan timeOfDay, DateTimeKind kind) {
  // A month outside 1 to 12 has 0 days, so the test of the day rejects it too.
  if (year < 1 || year > 9999 || day < 1 || day > DaysInMonth(year, month)) {
    throw std::out_of_range(fmt::format("The calendar has no {}-{}-{}.", year, month, day));
  }
  sys_days date{std::chrono::year(year) / month / day};
  *this = FromTicks((date - FirstDay).count() * TimeSpan::TicksPerDay, kind) + timeOfDay;
}

DateTime DateTime::FromSystem(system_clock::time_point time) {
  // A default sys_days is 1 January 1970; its distance from FirstDay moves the count to the year
  // 1.
  return FromTicks((TimeSpan(time.time_since_epoch()) + TimeSpan(sys_days() - FirstDay)).Ticks(), DateTimeKind::Utc);
}

std::optional<DateTime> DateTime::Parse(std::string_view text) {
  auto moment = WrittenMoment::Read(text);
  if (!moment) return {};
  if (!moment->Offset || moment->Clock.Kind() == DateTimeKind::Utc) return moment->Clock;
  // Subtracts as TimeSpan because a DateTime would be clamped: 0001-01-01T00:00+02:00 lies two
  // hours before the first tick until the local offset is added.
  return AtInstant(TimeSpan::FromTicks(moment->Clock.Ticks()) - *moment->Offset);
}

std::string DateTime::ToString() const {
  auto time = TimeOfDay();
  auto text = fmt::format("{:04}-{:02}-{:02}T{:02}:{:02}:{:02}", Year(), Month(), Day(), time.Hours(), time.Minutes(),
                          time.Seconds());
  if (auto rest = ticks_ % TimeSpan::TicksPerSecond) {
    text += fmt::format(".{:07}", rest);
    // Half a second is ".5000000" and becomes ".5". The rest isn't 0 here, so a digit always
    // remains after the point.
    text.erase(text.find_last_not_of('0') + 1);
  }
  return text + Zone();
}

std::string DateTime::Zone() const {
  if (kind_ == DateTimeKind::Utc) return "Z";
  return kind_ == DateTimeKind::Local ? OffsetText(UtcOffset()) : "";
}

std::string DateTime::ToString(std::string_view pattern) const { return ToString(pattern, Culture::Invariant()); }

std::string DateTime::ToString(std::string_view pattern, const Culture& culture) const {
  return DateText(*this, Zone(), pattern, culture);
}

int DateTime::DaysInMonth(int year, int month) {
  if (month < 1 || month > 12) return 0;
  return int(unsigned((std::chrono::year(year) / month / last).day()));
}

DateTime DateTime::AddMonths(std::int64_t months) const {
  auto date = Ymd();
  // Counts months from January of year 0, so the first valid count is 12. One month after 31
  // January 2024 is 24289, which gives year 2024, month 2, and the day drops to 29.
  auto count = int(date.year()) * 12 + int(unsigned(date.month())) - 1 + months;
  if (count < 12) return MinValue.As(kind_);
  if (count >= 10'000 * 12) return MaxValue.As(kind_);

  int year = int(count / 12), month = int(count % 12) + 1;
  return DateTime(year, month, std::min(Day(), DaysInMonth(year, month)), TimeOfDay(), kind_);
}

DateTime DateTime::ToUtc() const { return (*this - UtcOffset()).As(DateTimeKind::Utc); }

DateTime DateTime::ToLocal() const {
  return kind_ == DateTimeKind::Local ? *this : AtInstant(TimeSpan::FromTicks(ticks_));
}

TimeSpan DateTime::UtcOffset() const {
  return kind_ == DateTimeKind::Utc ? TimeSpan::Zero : OffsetAtClock(TimeSpan::FromTicks(ticks_));
}

// The ticks are never negative, so the division rounds down to the start of the day.
year_month_day DateTime::Ymd() const { return FirstDay + days(ticks_ / TimeSpan::TicksPerDay); }

}
