#pragma once
#include "server/api/Call.h"
#include "server/calendar/Day.h"
#include "server/store/Player.h"
#include "wire/Calendar.h"

namespace Server {

class Registry;

void RegisterCalendar(Registry&);

// Every day of the date's month, with the player's progress.
Wire::CalendarioModel MonthOf(const Call&, const Player&, DateTime date);

// Gives the prizes for the day's goal and star, if they are reached. Each is given once.
void AwardDayPrizes(const Call&, const Player&, Day);

}
