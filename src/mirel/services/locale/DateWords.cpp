#include "mirel/services/locale/DateWords.h"

#include "mirel/services/locale/WritingCulture.h"
#include "platform/text/Culture.h"

namespace Mirel {

std::string DateWords(DateTime date, std::string_view pattern) { return date.ToString(pattern, WritingCulture()); }

// Day and month are joined as in the long date, if the day comes first there.
std::string DayAndMonth(DateTime date) {
  constexpr std::string_view Weekday = "dddd", Month = "MMMM";
  std::string_view pattern = WritingCulture().LongDate;
  if (pattern.starts_with(Weekday)) pattern.remove_prefix(Weekday.size());
  auto day = pattern.find('d'), month = pattern.find(Month);
  if (month == pattern.npos || day > month) return DateWords(date, "d MMMM");
  return DateWords(date, pattern.substr(day, month + Month.size() - day));
}

}
