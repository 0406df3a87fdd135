/*
 * Converts colors between hex text with two digits per channel and floats from 0 to 1.
 */
#include "platform/geometry/Color.h"

#include <cmath>

#include <fmt/format.h>

namespace Platform {

std::optional<Color> Color::Parse(std::string_view text) {
  if (text.starts_with('#')) text.remove_prefix(1);

  std::string digits(text);
  // "F80" becomes "FF8800", and the next line makes it opaque.
  if (digits.size() == 3) digits = {text[0], text[0], text[1], text[1], text[2], text[2]};
  if (digits.size() == 6) digits += "FF";
  if (digits.size() != 8 || digits.find_first_not_of("0123456789abcdefABCDEF") != digits.npos) return {};

  auto part = [&](int i) { return std::stoi(digits.substr(2 * i, 2), nullptr, 16) / 255.0f; };
  return Color{part(0), part(1), part(2), part(3)};
}

std::string Color::Hex() const {
  // Clamping keeps each channel at two digits; 0.5 gives 127.5, which rounds to 128, or "80".
  auto byte = [](float part) { return int(std::lround(std::clamp(part, 0.0f, 1.0f) * 255)); };
  return fmt::format("#{:02X}{:02X}{:02X}{:02X}", byte(R), byte(G), byte(B), byte(A));
}

}
