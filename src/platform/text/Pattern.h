#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// Each run of one letter is a field, as in "dd/MM/yyyy". Quoted text and unknown letters stay as they are.
std::string FillPattern(std::string_view pattern,
                        const std::function<std::optional<std::string>(char letter, int count)>& field);

}
