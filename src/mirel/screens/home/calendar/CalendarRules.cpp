/*
 * Holds the calendar's rules that need no screen: which months can be opened, which day is
 * selected on arrival, what the ring, milestones and hints show for a day's puzzles, and which
 * texts name months and weekdays. The functions keep no state and work from their arguments.
 */
#include "mirel/screens/home/calendar/CalendarRules.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Home {

using enum TextKey;

// Gives consecutive months consecutive numbers, also across a year: December 2025 is 24312 and
// January 2026 is 24313.
static int MonthsSinceYearZero(DateTime date) { return date.Year() * 12 + date.Month(); }

bool MonthRange::Offers(DateTime date) const {
  int month = MonthsSinceYearZero(date);
  return month >= MonthsSinceYearZero(Earliest) && month <= MonthsSinceYearZero(Today);
}

const CalendarDay* DayOnArrival(const CalendarMonth& month, int monthDelta, DateTime today) {
  if (auto* day = month.Find(today)) return day;
  if (month.Days.empty()) return nullptr;
  // Finds both ends by date, so the order of Days does not matter. The list must not be empty
  // here, or there would be no element to point to.
  auto [first, last] = std::ranges::minmax_element(month.Days, {}, &CalendarDay::DateUtc);
  return monthDelta < 0 ? &*last : &*first;
}

// With a goal of 5, 3 puzzles give 5 segments with 3 filled, 5 give no ring, and 6 give one full
// segment.
DayRing DayRing::Of(const CalendarDay& day) {
  if (day.FinishedPuzzles == 0 || day.FinishedPuzzles == day.TargetPuzzles) return {};
  if (day.FinishedPuzzles > day.TargetPuzzles) return {.Segments = 1, .Filled = 1};
  return {.Segments = day.TargetPuzzles, .Filled = day.FinishedPuzzles};
}

MilestoneType MilestoneAt(const CalendarDay& day, int puzzles) {
  // The goal is tested first, so it wins if the star needs the same number of puzzles.
  if (puzzles == day.TargetPuzzles) return day.AtingiuMetaDiaria() ? MilestoneType::GoalCollected : MilestoneType::Goal;
  return puzzles == day.TargetPuzzlesEstrela ? MilestoneType::Star : MilestoneType::None;
}

// With a goal of 5 and a star at 8, 4 finished puzzles give the singular goal text, 6 the plural
// star text and 8 the completed text.
TextKey NextStepOf(const CalendarDay& day) {
  int toGoal = day.TargetPuzzles - day.FinishedPuzzles;
  int toStar = day.TargetPuzzlesEstrela - day.FinishedPuzzles;
  if (day.FinishedPuzzles == 0) return daily_goals_tooltip_body_no_progress;
  if (toGoal > 0) return toGoal == 1 ? daily_goals_tooltip_body_goal_singular : daily_goals_tooltip_body_goal_plural;
  if (toStar > 0) return toStar == 1 ? daily_goals_tooltip_body_star_singular : daily_goals_tooltip_body_star_plural;
  return daily_goals_tooltip_body_completed;
}

TextKey GetTextKeyByMonth(int month) {
  static constexpr TextKey keys[] = {month_name_1, month_name_2,  month_name_3,  month_name_4,
                                     month_name_5, month_name_6,  month_name_7,  month_name_8,
                                     month_name_9, month_name_10, month_name_11, month_name_12};
  if (month < 1 || month > std::ssize(keys)) throw std::logic_error("month must be a value between 1 and 12.");
  return keys[month - 1];
}

Words MonthTitle(DateTime date) { return Filled(GetTextKeyByMonth(date.Month()), date.Year()); }

Words MonthAbbreviation(DateTime date) {
  static constexpr TextKey keys[] = {month_name_1_abb, month_name_2_abb,  month_name_3_abb,  month_name_4_abb,
                                     month_name_5_abb, month_name_6_abb,  month_name_7_abb,  month_name_8_abb,
                                     month_name_9_abb, month_name_10_abb, month_name_11_abb, month_name_12_abb};
  return keys[date.Month() - 1];
}

Words WeekdayAbbreviation(DayOfWeek day) {
  static constexpr TextKey keys[] = {week_day_name_1, week_day_name_2, week_day_name_3, week_day_name_4,
                                     week_day_name_5, week_day_name_6, week_day_name_7};
  // The table must keep the order of DayOfWeek, whose value is the index.
  return keys[int(day)];
}

}
