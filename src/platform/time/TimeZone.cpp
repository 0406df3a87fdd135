/*
 * Finds the device's offset from UTC through the C library, and for clock times by trying the
 * offsets in force a day earlier and a day later.
 */
#include "platform/time/TimeZone.h"

#include <ctime>

namespace Platform {

static constexpr std::int64_t UnixEpoch = 62'135'596'800;  // seconds since the year 1

TimeSpan OffsetAtInstant(TimeSpan utc) {
  std::time_t seconds = utc.Ticks() / TimeSpan::TicksPerSecond - UnixEpoch;
  std::tm local{};
  // If the C library can't convert the time, it counts as UTC.
  if (!localtime_r(&seconds, &local)) return {};
  // Before there were time zones, offsets had seconds, which ISO 8601 can't write.
  return TimeSpan(0, static_cast<int>(local.tm_gmtoff / 60), 0);
}

TimeSpan OffsetAtClock(TimeSpan local) {
  constexpr TimeSpan day{24, 0, 0};
  auto before = OffsetAtInstant(local - day), after = OffsetAtInstant(local + day);
  if (before == after) return before;

  // An offset fits if the instant it leads to really has that offset.
  bool fitsBefore = OffsetAtInstant(local - before) == before;
  bool fitsAfter = OffsetAtInstant(local - after) == after;
  if (fitsBefore == fitsAfter) return std::min(before, after);
  return fitsBefore ? before : after;
}

}
