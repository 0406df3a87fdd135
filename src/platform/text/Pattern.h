#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// Fills patterns such as "dd/MM/yyyy": each run of one letter is a field. What stands in quotes or behind a backslash,
// and letters that are no field, stand for themselves.
std::string FillPattern(std::string_view pattern,
                        const std::function<std::optional<std::string>(char letter, int count)>& field);

}
