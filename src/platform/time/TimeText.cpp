/*
 * Reads the pieces of ISO 8601 from a Scanner that moves along the text, and writes offsets.
 * WrittenMoment::Read takes the date, then an optional time, then an optional "Z" or offset, and
 * rejects the text if anything is left over.
 */
#include "platform/time/TimeText.h"

namespace Platform {

static std::optional<TimeSpan> ReadFraction(Scanner& text) {
  // Each digit is worth a tenth of the one before: ".25" is 2 * 1000000 + 5 * 100000 ticks. After
  // seven digits the worth falls to 0.
  std::int64_t ticks = 0, worth = TimeSpan::TicksPerSecond;
  while (auto digit = text.Number(1, 1)) ticks += *digit * (worth /= 10);  // further digits than seven count as 0
  // An unchanged worth means that no digit followed the point.
  return worth < TimeSpan::TicksPerSecond ? std::optional(TimeSpan::FromTicks(ticks)) : std::nullopt;
}

std::optional<TimeSpan> ReadTimeOfDay(Scanner& text) {
  auto hours = text.Number(2, 2);
  if (!hours || *hours > 23 || !text.Skip(':')) return {};
  auto minutes = text.Number(2, 2);
  if (!minutes || *minutes > 59) return {};
  // Without seconds the reading ends here, so a fraction can't follow the minutes.
  if (!text.Skip(':')) return TimeSpan(*hours, *minutes, 0);
  auto seconds = text.Number(2, 2);
  if (!seconds || *seconds > 59) return {};

  auto fraction = text.Skip('.') ? ReadFraction(text) : TimeSpan::Zero;
  if (!fraction) return {};
  return TimeSpan(*hours, *minutes, *seconds) + *fraction;
}

static std::optional<TimeSpan> ReadOffset(Scanner& text) {
  // Looks at the sign before SkipAny passes it.
  bool behind = text.Rest.starts_with('-');
  if (!text.SkipAny("+-")) return {};
  auto hours = text.Number(2, 2);
  text.Skip(':');
  // Colon and minutes may be missing: "+02", "+0200" and "+02:00" are the same.
  int minutes = text.Number(2, 2).value_or(0);
  if (!hours || *hours > 14 || minutes > 59) return {};
  return behind ? -TimeSpan(*hours, minutes, 0) : TimeSpan(*hours, minutes, 0);
}

std::string OffsetText(TimeSpan offset) {
  auto minutes = std::abs(offset.Ticks() / (60 * TimeSpan::TicksPerSecond));
  return fmt::format("{}{:02}:{:02}", offset < TimeSpan::Zero ? '-' : '+', minutes / 60, minutes % 60);
}

static std::optional<DateTime> ReadDate(Scanner& text) {
  auto year = text.Number(4, 4);
  if (!year || *year < 1 || !text.Skip('-')) return {};
  auto month = text.Number(2, 2);
  if (!month || !text.Skip('-')) return {};
  auto day = text.Number(2, 2);
  // This also rejects a month such as 13, which has 0 days, so the constructor below doesn't
  // throw.
  if (!day || *day < 1 || *day > DateTime::DaysInMonth(*year, *month)) return {};
  return DateTime(*year, *month, *day);
}

std::optional<WrittenMoment> WrittenMoment::Read(std::string_view written) {
  Scanner text(written);
  auto clock = ReadDate(text);
  if (!clock) return {};
  if (text.SkipAny("T ")) {
    auto time = ReadTimeOfDay(text);
    if (!time) return {};
    *clock = *clock + *time;
  }
  if (text.Done()) return WrittenMoment{*clock, {}};

  bool utc = text.Skip('Z');
  auto offset = utc ? TimeSpan::Zero : ReadOffset(text);
  if (!offset || !text.Done()) return {};
  // "+00:00" keeps the unspecified kind, and so DateTime::Parse turns it into local time, unlike
  // "Z".
  return WrittenMoment{utc ? clock->As(DateTimeKind::Utc) : *clock, offset};
}

}
