#pragma once
// What the calendar says of its days and months, apart from how it looks.
#include "mirel/services/calendar/CalendarMonth.h"
#include "pelto/ui/Words.h"

namespace Mirel::Home {

using Calendar::CalendarDay, Calendar::CalendarMonth;

// The months that the calendar offers.
struct MonthRange {
  bool Offers(DateTime) const;  // the month of that date

  DateTime Earliest, Today;
};

// The day that is chosen when the player comes to a month: today, or the day nearest to where he came from. Null if the
// month has no days.
const CalendarDay* DayOnArrival(const CalendarMonth&, int monthDelta, DateTime today);

// The ring around a day's number. A day that stands exactly at its goal has none: its border says that.
struct DayRing {
  static DayRing Of(const CalendarDay&);
  bool operator==(const DayRing&) const = default;

  int Segments = 0, Filled = 0;
};

enum class MilestoneType { None, Goal, GoalCollected, Star };

MilestoneType MilestoneAt(const CalendarDay&, int puzzles);  // what that many puzzles of the day bring
TextKey NextStepOf(const CalendarDay&);                      // how far it is to today's goal or star

TextKey GetTextKeyByMonth(int month);  // "December {0}" for 12
Words MonthTitle(DateTime);            // "December 2026"
Words MonthAbbreviation(DateTime);
Words WeekdayInitial(DayOfWeek);

}
