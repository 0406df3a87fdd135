#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

class Culture;

// The first day in a row of the calendar. It is Sunday in the invariant culture.
DayOfWeek FirstDayOfWeek(const Culture&);

}
