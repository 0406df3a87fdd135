#pragma once
#include <optional>
#include <string_view>

namespace Mirel::Analytics {

// What a player who earns a first star is expected to bring in, in dollars. None where that isn't known.
std::optional<double> FirstStarValue(int deviceTypeId, std::string_view countryCode);

}
