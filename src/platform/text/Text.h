#pragma once
#include <cstdint>
#include <string_view>

namespace Platform {

bool IsBlank(std::string_view);

int EditDistance(std::string_view, std::string_view);

// The number is the same on every device and in every version, because names of stored files rely on it.
std::int32_t StableHash(std::string_view);

}
