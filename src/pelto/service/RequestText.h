#pragma once
#include "pelto/service/SupportCode.h"

namespace Pelto {

// All that is known of a request to `url`, a line for each value.
std::string ToString(const HttpSupportCode&, std::string_view url);

}
