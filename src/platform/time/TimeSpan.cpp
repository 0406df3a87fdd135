/*
 * Reads and writes lengths of time as text. Parse gathers the length as a negative number and
 * turns the sign around at the end, so that the lowest value can be read back.
 */
#include "platform/time/TimeSpan.h"

#include "platform/text/Pattern.h"
#include "platform/time/TimeText.h"

namespace Platform {

std::optional<TimeSpan> TimeSpan::Parse(std::string_view written) {
  Scanner text(written);
  bool negative = text.Skip('-');

  std::int64_t days = 0;
  // A point before the first colon ends the days, as in "1.02:00:00"; in "02:00:00.5" the colon
  // comes first, and the point belongs to the seconds.
  if (auto point = text.Rest.find_first_of(".:"); point != text.Rest.npos && text.Rest[point] == '.') {
    auto number = text.Number(1, 8);
    if (!number || !text.Skip('.')) return {};
    days = *number;
  }
  auto time = ReadTimeOfDay(text);
  if (!time || !text.Done()) return {};

  std::int64_t ticks = 0;  // negative while reading, because the lowest value has no positive counterpart
  // Eight digits can exceed the range: 99999999 days overflow, and the text is rejected, not
  // clamped.
  if (__builtin_mul_overflow(-days, TicksPerDay, &ticks)) return {};
  if (__builtin_sub_overflow(ticks, time->Ticks(), &ticks)) return {};
  if (!negative && __builtin_sub_overflow(std::int64_t(0), ticks, &ticks)) return {};
  return FromTicks(ticks);
}

std::string TimeSpan::ToString() const {
  std::string text = ticks_ < 0 ? "-" : "";
  if (Days()) text += fmt::format("{}.", std::abs(Days()));
  // Takes the absolute value of each part, since that of the lowest tick count would overflow.
  text += fmt::format("{:02}:{:02}:{:02}", std::abs(Hours()), std::abs(Minutes()), std::abs(Seconds()));
  if (auto rest = ticks_ % TicksPerSecond) text += fmt::format(".{:07}", std::abs(rest));
  return text;
}

std::string TimeSpan::ToString(std::string_view pattern) const {
  if (pattern.empty()) return ToString();
  return FillPattern(pattern, [this](char letter, int count) -> std::optional<std::string> {
    auto padded = [count](int number) { return fmt::format("{:0{}}", std::abs(number), count); };
    switch (letter) {
      case 'd': return padded(Days());
      case 'h': return padded(Hours());
      case 'm': return padded(Minutes());
      case 's': return padded(Seconds());
      case 'f': return fmt::format("{:07}", std::abs(ticks_ % TicksPerSecond)).substr(0, count);
      default: return {};
    }
  });
}

}
