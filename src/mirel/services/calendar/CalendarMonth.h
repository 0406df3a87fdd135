#pragma once
#include "mirel/services/calendar/CalendarDay.h"

namespace Wire {
struct CalendarioModel;
}

namespace Mirel::Calendar {

struct CalendarMonth {
  int Month() const { return Date.Month(); }
  int Year() const { return Date.Year(); }
  // In a grid whose rows begin with that weekday: the empty cells before the first day, and the rows.
  int LeadingCells(DayOfWeek weekStart) const;
  int AmountOfWeeks(DayOfWeek weekStart) const;

  // Null if the month has no such day.
  const CalendarDay* GetDay(int number) const;
  const CalendarDay* Find(DateTime date) const;
  CalendarDay* Find(DateTime date);

  DateTime Date;  // the day for which the month was requested
  std::vector<CalendarDay> Days;
};

CalendarMonth ToDomain(const Wire::CalendarioModel&, DateTime date, std::span<const PuzzleType> displayOrder);

}
