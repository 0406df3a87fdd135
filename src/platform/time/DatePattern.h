#pragma once
#include "platform/time/DateTime.h"

namespace Platform {

// DateTime describes the patterns. `zone` is the text for the letters K and z.
std::string DateText(DateTime, std::string_view zone, std::string_view pattern, const Culture&);

}
