#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

std::string Gzip(std::string_view);

// Nothing for data that is damaged, cut short or no gzip, and for what would grow beyond the limit.
std::optional<std::string> Gunzip(std::string_view, std::size_t mostBytes = 64 << 20);

}
