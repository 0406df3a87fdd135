#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

// Uses the standard Base64 alphabet, padded with "=", without line breaks.
std::string ToBase64(std::string_view bytes);
std::optional<std::string> FromBase64(std::string_view);

// Encodes a value for use inside a web address: everything but letters, digits and "-._~" becomes "%XX" (RFC 3986).
std::string PercentEncode(std::string_view);
std::string PercentDecode(std::string_view);

}
