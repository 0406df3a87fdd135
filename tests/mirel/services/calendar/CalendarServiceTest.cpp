/*
 * Runs the calendar service, signed in, against a test server and a clock that can be moved. The
 * service holds one month at a time, which a login sets or a request replaces, and lookups and
 * puzzle updates work on that month. The last test covers the modal that advertises the calendar.
 */
#include "mirel/services/calendar/CalendarService.h"

#include "mirel/services/achievements/ExternalAchievementsService.h"
#include "mirel/services/calendar/CalendarIncentiveService.h"
#include "mirel/services/config/ConfigService.h"
#include "tests/mirel/PlainPuzzle.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Calendar {

// Calendar is created before the constructor's body runs, which then gives it the month from the
// login.
struct CalendarTest : SignedIn {
  CalendarTest() {
    World.Add<Account::ExternalAchievementsService>();
    Calendar.SetCurrentMonth(Login.Calendar);
  }

  CalendarService& Calendar = World.Add<CalendarService>();
};

TEST_F(CalendarTest, AFailureKeepsTheMonth) {
  auto earlier = Today.AddMonths(-1);
  EXPECT_TRUE(World.Wait(Calendar.RequestCalendar(earlier)).Ok());
  EXPECT_TRUE(Calendar.CurrentMonth().Find(earlier));
  // Loading another month leaves the selected date alone.
  EXPECT_EQ(Calendar.SelectedDate, Today);

  Server.Faults.Add(Server::Failed);
  auto response = World.Wait(Calendar.RequestCalendar(Today));
  EXPECT_TRUE(response.Fail());
  // The failed answer still carries the month held before. Today is not in it, so asking for
  // today's state gives nothing.
  EXPECT_EQ(response.Data.Month(), earlier.Month());
  EXPECT_FALSE(Calendar.GetDailyState(PuzzleType::Sudoku, Today));
}

TEST_F(CalendarTest, DaysAreFoundByTheirWholeDate) {
  // This date differs from today's only in the year, so a search by day and month alone would find
  // the wrong day.
  PlainPuzzle lastYears(PuzzleType::Sudoku, PuzzlePlayMode::DailyRegular, Today.AddMonths(-12));
  Calendar.SetStatusToStarted(lastYears);
  EXPECT_FALSE(Calendar.UpdateCompletedPuzzle(lastYears));
  EXPECT_FALSE(CalendarService::IsPuzzleFromToday(lastYears));
  EXPECT_FALSE(CalendarService::IsPuzzleFromToday(PlainPuzzle(PuzzleType::Sudoku, PuzzlePlayMode::Unlimited, Today)));

  PlainPuzzle todays(PuzzleType::Sudoku, PuzzlePlayMode::DailyRegular, Today);
  EXPECT_TRUE(CalendarService::IsPuzzleFromToday(todays));
  const auto* day = Calendar.UpdateCompletedPuzzle(todays);
  ASSERT_TRUE(day);
  EXPECT_EQ(day->FinishedPuzzles, 1);
  // The time of day doesn't count: 0.6 days after midnight is still today.
  EXPECT_EQ(Calendar.GetDailyState(PuzzleType::Sudoku, Today.AddDays(0.6))->DailyStatus, PuzzleStatus::Completed);
  // Tomorrow is a caller's error and throws, while a day outside the loaded month just gives an
  // empty result.
  EXPECT_THROW(Calendar.GetDailyState(PuzzleType::Sudoku, Today.AddDays(1)), std::logic_error);
}

TEST_F(CalendarTest, ALoginInANewMonthSelectsToday) {
  Calendar.SelectedDate = Today.AddMonths(-1);
  Calendar.SetCurrentMonth(Login.Calendar);
  EXPECT_EQ(Calendar.SelectedDate, Today);
}

TEST_F(CalendarTest, ReachesBackTwelveMonths) {
  // The current month is one of the twelve, so 18 December 2026 reaches back to 1 January 2026,
  // always to the first of a month.
  std::pair<DateTime, DateTime> cases[] = {
      {{2026, 12, 18}, {2026, 1, 1}}, {{2026, 1, 31}, {2025, 2, 1}}, {{2028, 2, 29}, {2027, 3, 1}}};
  for (auto [today, earliest] : cases) {
    WallClock::MoveTo(today);
    EXPECT_EQ(CalendarService::EarliestDateAvailable(), earliest);
  }
}

TEST_F(CalendarTest, IsAdvertisedAsOftenAsConfiguredOverAllRuns) {
  Login.Config.Global.CalendarIncentiveModal = {.Enabled = true, .TimesToShow = 2};
  Configs.SetConfig(Login.Config);
  // Each round is a new run. The count of views is loaded again, so the third run is refused after
  // two showings.
  for (bool shows : {true, true, false}) {
    auto& incentive = World.Add<CalendarIncentiveService>();
    incentive.LoadCalendarIncentive();
    EXPECT_EQ(incentive.CanShowModal(), shows);
    incentive.CountView();
  }
}

}
