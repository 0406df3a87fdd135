/*
 * Checks home screen rules as plain computations on values, with no service behind them. Each test
 * walks a table of inputs and expected results: a card's check and border, a day's ring and
 * milestones, and the dates the calendar offers.
 */
#include "mirel/screens/home/calendar/CalendarRules.h"
#include "mirel/screens/home/cards/CardState.h"

namespace Mirel::Home {

TEST(HomeRules, ACardTellsOfBothPuzzles) {
  using enum PuzzleStatus;
  struct {
    PuzzleStatus regular, hard;
    bool hardModeEnabled;
    CardCheck check;
    PuzzleStatus border;
  } cases[] = {
      {Completed, Started, true, CardCheck::Regular, Started},
      {NotStarted, Completed, true, CardCheck::Hard, Completed},
      {Completed, Completed, true, CardCheck::Both, Completed},
      {Started, Completed, false, CardCheck::None, Started},
      {Empty, Started, false, CardCheck::None, NotStarted},
  };
  // With hard mode on, the border follows the hard puzzle; with it off, the hard status is ignored
  // and an Empty regular puzzle gets the NotStarted border.
  for (auto [regular, hard, hardModeEnabled, check, border] : cases) {
    auto state = CardState::Of({PuzzleType::Sudoku, regular, hard}, hardModeEnabled);
    EXPECT_EQ(std::pair(state.Check, state.Border), std::pair(check, border)) << int(regular) << ", " << int(hard);
  }
}

TEST(HomeRules, ADayShowsTheWayToItsGoalAndStar) {
  using enum MilestoneType;
  struct {
    int finished, goal, star;
    DayRing ring;
    std::vector<MilestoneType> milestones;
  } cases[] = {
      {0, 3, 5, {}, {None, None, Goal, None, Star}},
      {2, 3, 3, {3, 2}, {None, None, Goal}},
      {3, 3, 5, {}, {None, None, GoalCollected, None, Star}},
      {4, 3, 4, {1, 1}, {None, None, GoalCollected, Star}},
  };
  for (auto& [finished, goal, star, ring, milestones] : cases) {
    CalendarDay day{.FinishedPuzzles = finished, .TargetPuzzles = goal, .TargetPuzzlesEstrela = star};
    EXPECT_EQ(DayRing::Of(day), ring) << finished;
    // Places count from 1 but the list from 0, so a row must hold star entries. Where goal and
    // star share a place, as in the second row, the goal is shown.
    for (int i = 0; i < star; i++) EXPECT_EQ(MilestoneAt(day, i + 1), milestones[i]) << finished << ", " << i;
  }
}

TEST(HomeRules, TheCalendarEndsAtWholeMonths) {
  // Offers run to the end of Today's month: 31 March 2027 is in, though Today is the 10th.
  MonthRange range{.Earliest = {2026, 4, 1}, .Today = {2027, 3, 10}};
  std::pair<DateTime, bool> cases[] = {{{2026, 3, 31}, false},
                                       {{2026, 4, 1}, true},
                                       {{2026, 12, 5}, true},
                                       {{2027, 3, 31}, true},
                                       {{2027, 4, 1}, false}};
  for (auto [date, offered] : cases) EXPECT_EQ(range.Offers(date), offered) << date.ToString();
}

}
