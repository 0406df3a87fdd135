#pragma once
#include <string_view>

namespace Platform {

// "*" stands for any characters, "?" for exactly one.
bool MatchesWildcard(std::string_view pattern, std::string_view name);

}
