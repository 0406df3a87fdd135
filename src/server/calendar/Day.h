#pragma once
#include "platform/time/DateTimeOffset.h"
#include "server/Server.h"

namespace Server {

// A day of the calendar, counted from 1 January of the year 1.
using Day = int;

// Returns the date as it stands, without regard to its time zone.
constexpr Day DayOf(DateTime date) { return Day(date.Ticks() / TimeSpan::TicksPerDay); }
constexpr Day DayOf(DateTimeOffset date) { return DayOf(date.ClockTime()); }

}
