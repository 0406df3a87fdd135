#pragma once
#include "mirel/services/Mirel.h"
#include "platform/time/DateTime.h"

namespace Mirel {

std::string DateWords(DateTime);    // "December 16, 2026", "16. Dezember 2026", "16 de dezembro de 2026"
std::string DayAndMonth(DateTime);  // "December 16", "16. Dezember", "16 de dezembro"

}
