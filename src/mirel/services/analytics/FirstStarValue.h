#pragma once
#include <optional>
#include <string_view>

namespace Mirel::Analytics {

// The revenue in dollars that is expected from a player who earns a first star. Nothing if there is no estimate for the
// device and country.
std::optional<double> FirstStarValue(int deviceTypeId, std::string_view countryCode);

}
