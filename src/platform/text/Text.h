#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace Platform {

// Empty, or nothing but white space.
bool IsBlank(std::string_view);

// How many letters must be put in, taken out or changed to make one text the other.
int EditDistance(std::string_view, std::string_view);

// A number for a text that is the same on every device and in every version. Names of stored files rely on it.
std::int32_t StableHash(std::string_view);

}
