#pragma once
#include <optional>
#include <string_view>

namespace Mirel::Analytics {

// The revenue in dollars that is expected from a player who earns a first star, if there is an estimate.
std::optional<double> FirstStarValue(int deviceTypeId, std::string_view countryCode);

}
