/*
 * Tests a calendar day and month as plain values: how counts turn into a status, a goal and stars,
 * how playing changes a day, and how a day is built from wire data. A day keeps both a list of
 * puzzle statuses and a count of finished ones, and the tests check that the two move together.
 */
#include "mirel/services/calendar/CalendarMonth.h"
#include "tests/mirel/PlainPuzzle.h"
#include "wire/Calendar.h"

namespace Mirel::Calendar {

using enum PuzzleStatus;
using PuzzleType::Sudoku, PuzzleType::Hashtag, PuzzleType::Tangle;

TEST(CalendarDay, CountsTowardsGoalAndStar) {
  using Status = DayCompletionStatus;
  struct {
    int finished, goal, star;
    Status status;
    bool goalReached, hasStar;
  } cases[] = {
      {0, 3, 5, Status::NotStarted, false, false}, {2, 3, 5, Status::Started, false, false},
      {3, 3, 5, Status::Finished, true, false},    {5, 3, 5, Status::Finished, true, true},
      {6, 3, 5, Status::Finished, true, true},     {0, 0, 0, Status::NotStarted, false, false},
  };
  // Status comes from the counts: with none finished it is NotStarted, although the day's Sudoku
  // is Started. A goal of 0 is never reached, so an empty day earns neither goal nor star.
  for (auto [finished, goal, star, status, goalReached, hasStar] : cases) {
    SCOPED_TRACE(fmt::format("{} of {}", finished, goal));
    CalendarDay day{.Puzzles = {{Sudoku, Started}},
                    .FinishedPuzzles = finished,
                    .TargetPuzzles = goal,
                    .TargetPuzzlesEstrela = star};
    EXPECT_EQ(day.Status(), status);
    EXPECT_EQ(day.AtingiuMetaDiaria(), goalReached);
    EXPECT_EQ(day.PlayerGotStar(), hasStar);

    // A single Unknown puzzle makes the whole day Unknown, whatever its counts say.
    day.Puzzles.push_back({Hashtag, Unknown});
    EXPECT_EQ(day.Status(), Status::Unknown);
  }
}

TEST(CalendarDay, ThePurpleStarNeedsEveryPuzzle) {
  struct {
    std::vector<DailyPuzzleStatus> puzzles;
    bool purple;
  } cases[] = {
      {{}, false},
      {{{Sudoku, Completed, Empty}}, true},
      {{{Sudoku, Completed, Started}}, false},
      {{{Sudoku, Completed, Completed}, {Hashtag, NotStarted, Empty}}, false},
      {{{Sudoku, Completed, Completed}, {Hashtag, Completed, Unknown}}, true},
  };
  // A hard status of Empty or Unknown doesn't stand in the way, but a Started one does. A day
  // without puzzles has no purple star.
  for (auto& [puzzles, purple] : cases) EXPECT_EQ(CalendarDay{.Puzzles = puzzles}.HasPurpleStar(), purple);
}

TEST(CalendarDay, EachPuzzleChangesItsOwnStatusAndCountsOnce) {
  PlainPuzzle regular(Sudoku, PuzzlePlayMode::DailyRegular), hard(Sudoku, PuzzlePlayMode::DailyHard);
  PlainPuzzle absent(Tangle, PuzzlePlayMode::DailyRegular);
  enum Move { Open, Complete };
  struct {
    Move move;
    const BasePuzzle& puzzle;
    PuzzleStatus daily, hard;
    int finished;
  } steps[] = {
      {Open, hard, NotStarted, Started, 0},       {Open, hard, NotStarted, Started, 0},
      {Complete, hard, NotStarted, Completed, 1}, {Complete, hard, NotStarted, Completed, 1},
      {Open, hard, NotStarted, Completed, 1},     {Complete, absent, NotStarted, Completed, 1},
      {Open, regular, Started, Completed, 1},     {Complete, regular, Completed, Completed, 2},
  };
  CalendarDay day{.Puzzles = {{Sudoku, NotStarted, NotStarted}}};
  // The steps share one day, so their order matters. Completing a puzzle twice counts once,
  // opening a completed one doesn't set it back, and a puzzle the day lacks changes nothing.
  for (const auto& step : steps) {
    SCOPED_TRACE(&step - steps);
    if (step.move == Open) day.SetStatusToStarted(step.puzzle);
    if (step.move == Complete) day.SetCompletedPuzzle(step.puzzle);
    EXPECT_EQ(day.Puzzles[0].DailyStatus, step.daily);
    EXPECT_EQ(day.Puzzles[0].HardModeStatus, step.hard);
    EXPECT_EQ(day.FinishedPuzzles, step.finished);
  }
  // An Unlimited puzzle is neither the daily nor the hard one, so there is no status to set.
  EXPECT_THROW(day.SetCompletedPuzzle(PlainPuzzle(Sudoku, PuzzlePlayMode::Unlimited)), std::logic_error);
}

TEST(CalendarDay, GamesStandInTheOrderInWhichTheyAreShown) {
  constexpr auto future = PuzzleType(99);
  constexpr PuzzleType order[] = {Hashtag, future, Sudoku, PuzzleType::WordChain};
  // Tangle is missing from the order and type 99 is unknown even though the order lists it, so
  // both drop out. Status 7 is unknown too, but its game stays with the status Unknown.
  auto day = ToDomain({.GameModes = {{Sudoku, PuzzleStatus(7)}, {Tangle}, {future}, {Hashtag, Started}}}, order);

  ASSERT_EQ(day.Puzzles.size(), 2);
  EXPECT_EQ(day.Puzzles[0].Type, Hashtag);
  EXPECT_EQ(day.Puzzles[0].DailyStatus, Started);
  EXPECT_EQ(day.Puzzles[1].DailyStatus, Unknown);
}

TEST(CalendarMonth, NeedsARowForEachWeek) {
  // February 2026 begins on a Sunday and has 28 days: 4 rows from Sunday, but 5 from Monday, as
  // the 1st then stands alone in the first row.
  for (auto [number, fromSunday, fromMonday] : {std::tuple(2, 4, 5), {8, 6, 6}, {5, 6, 5}, {9, 5, 5}}) {
    CalendarMonth month;
    for (int day = 1; day <= DateTime::DaysInMonth(2026, number); day++)
      month.Days.push_back({.DateUtc = DateTime(2026, number, day)});
    EXPECT_EQ(month.AmountOfWeeks(DayOfWeek::Sunday), fromSunday) << number;
    EXPECT_EQ(month.AmountOfWeeks(DayOfWeek::Monday), fromMonday) << number;
  }
}

}
