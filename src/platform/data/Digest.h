#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <string_view>

namespace Platform {

// Both return the digest as lower-case hexadecimal digits.
std::string Md5(std::string_view);
std::string Sha1(std::string_view);

std::array<std::uint8_t, 20> Sha1Bytes(std::string_view);

}
