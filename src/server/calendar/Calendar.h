#pragma once
#include "server/api/Call.h"
#include "server/calendar/Day.h"
#include "server/store/Player.h"
#include "wire/Calendar.h"

namespace Server {

class Registry;

void RegisterCalendar(Registry&);

// Returns every day of the month that contains the date, with the player's progress.
Wire::CalendarioModel MonthOf(const Call&, const Player&, DateTime date);

// Gives the player the prizes for the day's goal and star if they are reached. Each prize is given once.
void AwardDayPrizes(const Call&, const Player&, Day);

}
