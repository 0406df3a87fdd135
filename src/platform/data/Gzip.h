#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

std::string Gzip(std::string_view);

// Returns nothing if the data is damaged, cut short or not gzip, or if it would unpack to more than `mostBytes`.
std::optional<std::string> Gunzip(std::string_view, std::size_t mostBytes = 64 << 20);

}
