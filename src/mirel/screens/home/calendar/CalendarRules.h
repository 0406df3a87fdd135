#pragma once
#include "mirel/services/calendar/CalendarMonth.h"
#include "pelto/ui/Words.h"

namespace Mirel::Home {

using Calendar::CalendarDay, Calendar::CalendarMonth;

struct MonthRange {
  bool Offers(DateTime) const;

  DateTime Earliest, Today;
};

// Returns today, or else the day nearest to the month before. Returns null if the month has no days.
const CalendarDay* DayOnArrival(const CalendarMonth&, int monthDelta, DateTime today);

// The ring around a day's number. A day with exactly as many puzzles as its goal has a border instead.
struct DayRing {
  static DayRing Of(const CalendarDay&);
  bool operator==(const DayRing&) const = default;

  int Segments = 0, Filled = 0;
};

enum class MilestoneType { None, Goal, GoalCollected, Star };

MilestoneType MilestoneAt(const CalendarDay&, int puzzles);  // what the player gets after this many puzzles of the day
TextKey NextStepOf(const CalendarDay&);

TextKey GetTextKeyByMonth(int month);  // returns "December {0}" for 12
Words MonthTitle(DateTime);            // such as "December 2026"
Words MonthAbbreviation(DateTime);
Words WeekdayAbbreviation(DayOfWeek);

}
