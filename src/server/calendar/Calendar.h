/*
 * Declares the calendar of the month that contains a date, and the prizes for the puzzles
 * completed on one day.
 */
#pragma once
#include "server/api/Call.h"
#include "server/calendar/Day.h"
#include "server/store/Player.h"
#include "wire/Calendar.h"

namespace Server {

class Registry;

void RegisterCalendar(Registry&);

Wire::CalendarioModel MonthOf(const Call&, const Player&, DateTime date);

// Each prize is given once.
void AwardDayPrizes(const Call&, const Player&, Day);

}
