#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// The standard alphabet, filled up with "=", on one line.
std::string ToBase64(std::string_view bytes);
std::optional<std::string> FromBase64(std::string_view);

// For a value inside a web address: everything but letters, digits and "-._~" becomes "%XX" (RFC 3986).
std::string PercentEncode(std::string_view);

}
