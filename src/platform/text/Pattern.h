#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// Fills patterns such as "dd/MM/yyyy": each run of one letter is a field. Text in quotes, a character after a
// backslash, and letters for which `field` returns nothing stay as they are.
std::string FillPattern(std::string_view pattern,
                        const std::function<std::optional<std::string>(char letter, int count)>& field);

}
