#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// A date by a pattern or a single letter, as DateTime describes them. `zone` is what K and z write.
std::string DateText(DateTime, std::string_view zone, std::string_view pattern, const Culture&);

}
