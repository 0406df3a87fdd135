#pragma once
#include "mirel/services/Mirel.h"
#include "platform/time/DateTime.h"

namespace Mirel {

// A date as the player writes it. The patterns are those of DateTime::ToString.
std::string DateWords(DateTime, std::string_view pattern);
std::string DayAndMonth(DateTime);  // "16 December", "16. Dezember", "16 de dezembro"

}
