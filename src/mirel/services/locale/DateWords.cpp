/*
 * Writes dates in the order of the writing culture by cutting its long date pattern, first to drop
 * the weekday and then, for DayAndMonth, the year.
 */
#include "mirel/services/locale/DateWords.h"

#include "mirel/services/locale/WritingCulture.h"
#include "platform/text/Culture.h"

namespace Mirel {

// The long date without its weekday, which stands first or last.
static std::string_view Pattern() {
  constexpr std::string_view Weekday = "dddd", Gap = ", ";
  std::string_view pattern = WritingCulture().LongDate;
  // "dddd, MMMM d, yyyy" becomes "MMMM d, yyyy".
  if (pattern.starts_with(Weekday)) return pattern.substr(pattern.find_first_not_of(Gap, Weekday.size()));
  // "d MMMM yyyy dddd" becomes "d MMMM yyyy". A pattern without a weekday stays whole.
  return pattern.substr(0, pattern.find_last_not_of(Gap, pattern.find(Weekday) - 1) + 1);
}

std::string DateWords(DateTime date) { return date.ToString(Pattern(), WritingCulture()); }

std::string DayAndMonth(DateTime date) {
  constexpr std::string_view Day = "d", Month = "MMMM";
  auto pattern = Pattern();
  // In "MMMM d, yyyy" the month ends at 4 and the day at 6, which leaves "MMMM d".
  auto end = std::max(pattern.find(Day) + Day.size(), pattern.find(Month) + Month.size());
  return date.ToString(pattern.substr(0, end), WritingCulture());
}

}
