#pragma once
#include <string>

#include <nlohmann/ordered_map.hpp>

namespace Wire {

// The map keeps the server's order.
using TextMap = nlohmann::ordered_map<std::string, std::string>;

}
