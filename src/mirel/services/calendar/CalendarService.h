#pragma once
#include "mirel/services/calendar/CalendarMonth.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/time/WallClock.h"

namespace Mirel::Calendar {

// The month that the player looks at, the day chosen in it, and what there is to play on each day.
class CalendarService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // The month that was received last. It has no days before the login.
  const CalendarMonth& CurrentMonth() const { return currentMonth_; }
  // Takes today's month, and selects today.
  void SetCurrentMonth(const Wire::CalendarioModel&);
  // After a failure the current month stays, and the response contains it.
  Task<ServiceResponse<CalendarMonth>> RequestCalendar(DateTime date);
  static DateTime EarliestDateAvailable();  // the calendar offers this month and the eleven before it

  // For the selected date only. Null if that day lacks the game.
  const DailyPuzzleStatus* GetDailyState(PuzzleType, DateTime date) const;

  // A puzzle whose day isn't in the current month changes nothing.
  void SetStatusToStarted(const BasePuzzle&);
  const CalendarDay* UpdateCompletedPuzzle(const BasePuzzle&);  // the day that changed; null if none did

  static bool IsPuzzleFromToday(const BasePuzzle&);  // one of today's daily puzzles
  bool ShouldShowStatistics(int gamesPlayed) const;

  DateTime SelectedDate = WallClock::Today();
  bool PlayedToday = false;  // a puzzle has ended in this run

private:
  std::span<const PuzzleType> DisplayOrder() const;

  CalendarMonth currentMonth_;
};

}
