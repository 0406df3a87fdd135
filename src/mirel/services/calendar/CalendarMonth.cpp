/*
 * Builds a month from the server's days, finds single days in it and works out the size of its
 * grid. The grid methods need day 1 and return 0 without it.
 */
#include "mirel/services/calendar/CalendarMonth.h"

#include "wire/Calendar.h"

namespace Mirel::Calendar {

namespace {

auto* FindDay(auto& days, auto wanted, auto property) {
  auto day = std::ranges::find(days, wanted, property);
  return day == days.end() ? nullptr : &*day;
}

}

int CalendarMonth::LeadingCells(DayOfWeek weekStart) const {
  const auto* first = GetDay(1);
  // Adding 7 avoids a negative remainder: a first day with weekday number 0 and a weekStart of 1
  // give (0 - 1 + 7) % 7 = 6 empty cells.
  return first ? (int(first->DateUtc.DayOfWeek()) - int(weekStart) + 7) % 7 : 0;
}

int CalendarMonth::AmountOfWeeks(DayOfWeek weekStart) const {
  // Adding 6 rounds up: 6 empty cells and 30 days make 42 / 7 = 6 rows.
  return GetDay(1) ? (LeadingCells(weekStart) + int(Days.size()) + 6) / 7 : 0;
}

const CalendarDay* CalendarMonth::GetDay(int number) const { return FindDay(Days, number, &CalendarDay::Day); }
const CalendarDay* CalendarMonth::Find(DateTime date) const {
  return FindDay(Days, date.Date(), &CalendarDay::DateUtc);
}
CalendarDay* CalendarMonth::Find(DateTime date) { return FindDay(Days, date.Date(), &CalendarDay::DateUtc); }

CalendarMonth ToDomain(const Wire::CalendarioModel& model, DateTime date, std::span<const PuzzleType> displayOrder) {
  CalendarMonth month{.Date = date};
  for (const auto& day : model.Days) month.Days.push_back(ToDomain(day, displayOrder));
  return month;
}

}
