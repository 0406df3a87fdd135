/*
 * Writes a date by a pattern. A one-letter or empty pattern is first swapped for a full one,
 * mostly from the culture, and FillPattern then gets a callback that turns a letter and its repeat
 * count into text.
 */
#include "platform/time/DatePattern.h"

#include "platform/text/Culture.h"
#include "platform/text/Pattern.h"

namespace Platform {

namespace {

std::string PatternOf(std::string_view pattern, const Culture& culture) {
  if (pattern == "d") return culture.ShortDate;
  if (pattern == "D") return culture.LongDate;
  if (pattern == "t") return culture.ShortTime;
  if (pattern == "T") return culture.LongTime;
  if (pattern == "g") return culture.ShortDate + " " + culture.ShortTime;
  if (pattern == "G" || pattern.empty()) return culture.ShortDate + " " + culture.LongTime;
  if (pattern == "o" || pattern == "O") return "yyyy-MM-ddTHH:mm:ss.fffffffK";
  return std::string(pattern);
}

std::string Padded(int number, int digits) { return fmt::format("{:0{}}", number, digits); }

std::string Fraction(TimeSpan time, int digits) {
  // Padding to seven digits before the cut keeps leading zeros: 50 ms is 500000 ticks, so
  // "0500000", and two digits give "05". Digits are cut off, not rounded.
  return fmt::format("{:07}", time.Ticks() % TimeSpan::TicksPerSecond).substr(0, digits);
}

}

std::string DateText(DateTime date, std::string_view zone, std::string_view pattern, const Culture& culture) {
  auto time = date.TimeOfDay();
  auto wanted = PatternOf(pattern, culture);
  // Judged on the expanded pattern, so "D" depends on what the culture's long date contains.
  auto& months = wanted.contains('d') ? culture.MonthsInDates : culture.Months;
  // Both count from 0 to index the name lists; day names must therefore begin with Sunday.
  int month = date.Month() - 1, weekday = int(date.DayOfWeek());

  return FillPattern(wanted, [&](char letter, int count) -> std::optional<std::string> {
    switch (letter) {
      case 'y': return Padded(count > 2 ? date.Year() : date.Year() % 100, count);
      case 'M': return count > 3 ? months[month] : count == 3 ? culture.ShortMonths[month] : Padded(month + 1, count);
      case 'd':
        return count > 3 ? culture.Days[weekday] : count == 3 ? culture.ShortDays[weekday] : Padded(date.Day(), count);
      case 'H': return Padded(time.Hours(), count);
      // Hour 0 gives 11 % 12 + 1 = 12, and hour 13 gives 24 % 12 + 1 = 1.
      case 'h': return Padded((time.Hours() + 11) % 12 + 1, count);
      case 'm': return Padded(time.Minutes(), count);
      case 's': return Padded(time.Seconds(), count);
      case 'f': return Fraction(time, count);
      case 't': return culture.HalvesOfDay[time.Hours() / 12];
      case 'z':
      case 'K': return std::string(zone);
      default: return {};
    }
  });
}

}
