/*
 * Holds a color as four float channels that no operator here clamps, so sums and products may
 * leave the range from 0 to 1.
 */
#pragma once
#include <optional>
#include <string>
#include <string_view>

namespace Platform {

struct Color {
  float R = 1, G = 1, B = 1, A = 1;

  // Reads "#RGB", "#RRGGBB" or "#RRGGBBAA". The "#" may be missing.
  static std::optional<Color> Parse(std::string_view);
  std::string Hex() const;

  constexpr Color WithAlpha(float alpha) const { return {R, G, B, alpha}; }
  // Multiplies the alpha instead of replacing it: 0.5 faded by 0.5 is 0.25.
  constexpr Color Faded(float by) const { return {R, G, B, A * by}; }
  constexpr Color operator*(const Color& o) const { return {R * o.R, G * o.G, B * o.B, A * o.A}; }
  constexpr bool operator==(const Color&) const = default;

  static const Color White, Black, Clear;
};

// Defined out here because the struct is incomplete inside its own body.
inline constexpr Color Color::White{1, 1, 1, 1};
inline constexpr Color Color::Black{0, 0, 0, 1};
inline constexpr Color Color::Clear{0, 0, 0, 0};

constexpr Color Lerp(const Color& a, const Color& b, float t) {
  return {a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t};
}

}
