#pragma once
#include <string>

#include <nlohmann/ordered_map.hpp>

namespace Wire {

// Texts by text, in the order in which the server lists them.
using TextMap = nlohmann::ordered_map<std::string, std::string>;

}
