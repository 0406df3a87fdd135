/*
 * Builds the month around the asked date, with two targets for each day and its games marked as
 * not started. The player isn't read, so the month is the same for everybody.
 */
#include "server/handlers/Calendar.h"

#include "server/rules/Games.h"

namespace Server {

namespace {

constexpr int Goal = 3, Star = 5;  // puzzles of a day

Wire::CalendarioDiaModel Day(DateTime date) {
  Wire::CalendarioDiaModel day;
  day.Date = date;
  day.TargetPuzzles = Goal;
  day.TargetPuzzlesEstrela = Star;
  for (auto game : GamesOfADay)
    day.GameModes.push_back({game, Wire::PuzzleStatus::NotStarted, Wire::PuzzleStatus::NotStarted});
  return day;
}

}

Wire::CalendarioModel GetMonth(const Player&, const MonthRequest& request) {
  auto asked = request.Date.Date();
  Wire::CalendarioModel month;
  // Only the year and month of the request matter.
  for (int day = 1; day <= DateTime::DaysInMonth(asked.Year(), asked.Month()); ++day)
    month.Days.push_back(Day(DateTime(asked.Year(), asked.Month(), day, {}, DateTimeKind::Utc)));
  return month;
}

}
