/*
 * Keeps the calendar month in use and records the player's progress in it. SetCurrentMonth and
 * RequestCalendar replace currentMonth_, and the lookups and updates then work on that copy
 * without asking the server. Pointers to days and games lead into it, so they must not be kept
 * once the month is replaced.
 */
#include "mirel/services/calendar/CalendarService.h"

#include "mirel/services/achievements/ExternalAchievementsService.h"
#include "mirel/services/config/ConfigService.h"
#include "platform/time/DateTimeOffset.h"
#include "wire/Calendar.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Calendar {

void CalendarService::SetCurrentMonth(const Wire::CalendarioModel& month) {
  SelectedDate = WallClock::Today();
  currentMonth_ = ToDomain(month, SelectedDate, DisplayOrder());
}

// Leaves SelectedDate alone, unlike SetCurrentMonth, so GetDailyState goes on accepting the
// earlier date until SelectedDate is changed too.
Task<ServiceResponse<CalendarMonth>> CalendarService::RequestCalendar(DateTime date) {
  auto answer = co_await Api().Post<Wire::CalendarioModel>(Wire::MirelApiEndpoint.DailyPuzzleGet,
                                                           {{"date", DateTimeOffset(date)}});
  if (answer.Ok()) currentMonth_ = ToDomain(*answer.Record, date, DisplayOrder());
  co_return ServiceResponse<CalendarMonth>(currentMonth_, answer);
}

DateTime CalendarService::EarliestDateAvailable() {
  // This month counts as one of the twelve: in March, going back eleven months gives April of the
  // year before, and the range starts on its first day.
  auto earliest = WallClock::Today().AddMonths(-11);
  return {earliest.Year(), earliest.Month(), 1};
}

const DailyPuzzleStatus* CalendarService::GetDailyState(PuzzleType type, DateTime date) const {
  // Both sides are cut to the day, so the time doesn't matter. Another day throws instead of
  // returning null, which would look like a day that lacks the game.
  if (date.Date() != SelectedDate.Date())
    throw std::logic_error(fmt::format("{} is not the selected day, {}.", date.ToString(), SelectedDate.ToString()));

  const auto* day = currentMonth_.Find(date);
  return day ? day->GetPuzzleByType(type) : nullptr;
}

void CalendarService::SetStatusToStarted(const BasePuzzle& puzzle) {
  if (auto* day = currentMonth_.Find(puzzle.Date)) day->SetStatusToStarted(puzzle);
}

const CalendarDay* CalendarService::UpdateCompletedPuzzle(const BasePuzzle& puzzle) {
  auto* day = currentMonth_.Find(puzzle.Date);
  // Null also stands for a puzzle that was completed before, so finishing it again can't report
  // the star a second time.
  if (!day || !day->SetCompletedPuzzle(puzzle)) return nullptr;

  // PlayerJustGotStar stays true for as long as the count equals the target, so it means a new
  // star only right after SetCompletedPuzzle has returned true.
  if (day->PlayerJustGotStar()) GetService<Account::ExternalAchievementsService>().ReportStarAchievement();
  return day;
}

bool CalendarService::IsPuzzleFromToday(const BasePuzzle& puzzle) {
  return puzzle.IsDailyRegularOrHard() && puzzle.Date.Date() == WallClock::Today();
}

bool CalendarService::ShouldShowStatistics(int gamesPlayed) const {
  return gamesPlayed >= GetService<Config::ConfigService>().Config().Puzzle.DailyPuzzleStatisticsMininimoJogos;
}

std::span<const PuzzleType> CalendarService::DisplayOrder() const {
  return GetService<Config::ConfigService>().Config().Puzzle.PuzzleDisplayOrder.Order;
}

}
