#pragma once
#include "mirel/services/calendar/CalendarDay.h"

namespace Wire {
struct CalendarioModel;
}

namespace Mirel::Calendar {

struct CalendarMonth {
  int Month() const { return Date.Month(); }
  int Year() const { return Date.Year(); }
  // The month is a grid with a row for each week, and with empty cells before the first day.
  int LeadingCells(DayOfWeek weekStart) const;
  int AmountOfWeeks(DayOfWeek weekStart) const;

  const CalendarDay* GetDay(int number) const;
  const CalendarDay* Find(DateTime date) const;
  CalendarDay* Find(DateTime date);

  DateTime Date;  // the day for which the month was requested
  std::vector<CalendarDay> Days;
};

CalendarMonth ToDomain(const Wire::CalendarioModel&, DateTime date, std::span<const PuzzleType> displayOrder);

}
