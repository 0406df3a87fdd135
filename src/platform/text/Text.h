#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace Platform {

// True if the text is empty or nothing but white space.
bool IsBlank(std::string_view);

// The number of letters that must be inserted, removed or changed to turn one text into the other.
int EditDistance(std::string_view, std::string_view);

// Returns a number for a text, which is the same on every device and in every version. Names of stored files rely on
// it.
std::int32_t StableHash(std::string_view);

}
