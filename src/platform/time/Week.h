#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

class Culture;

// The day with which a calendar's row begins. Sunday in the invariant culture.
DayOfWeek FirstDayOfWeek(const Culture&);

}
