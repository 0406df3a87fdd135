#pragma once
#include "pelto/service/SupportCode.h"

namespace Pelto {

// Describes a request to `url` for the log, with a line for each value.
std::string ToString(const HttpSupportCode&, std::string_view url);

}
