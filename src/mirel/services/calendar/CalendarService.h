#pragma once
#include "mirel/services/calendar/CalendarMonth.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/time/WallClock.h"

namespace Mirel::Calendar {

class CalendarService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  // The month has no days before the login.
  const CalendarMonth& CurrentMonth() const { return currentMonth_; }
  // Also selects today.
  void SetCurrentMonth(const Wire::CalendarioModel&);
  // If the request fails, the current month stays, and the response contains that one.
  Task<ServiceResponse<CalendarMonth>> RequestCalendar(DateTime date);
  static DateTime EarliestDateAvailable();  // the calendar offers this month and the eleven before it

  // Works for the selected date only. Returns null if that day lacks the game.
  const DailyPuzzleStatus* GetDailyState(PuzzleType, DateTime date) const;

  // Both functions ignore a puzzle whose day isn't in the current month.
  void SetStatusToStarted(const BasePuzzle&);
  const CalendarDay* UpdateCompletedPuzzle(const BasePuzzle&);  // returns the changed day, or null

  static bool IsPuzzleFromToday(const BasePuzzle&);
  bool ShouldShowStatistics(int gamesPlayed) const;

  DateTime SelectedDate = WallClock::Today();
  bool PlayedToday = false;  // true if a puzzle has ended since the game was started

private:
  std::span<const PuzzleType> DisplayOrder() const;

  CalendarMonth currentMonth_;
};

}
