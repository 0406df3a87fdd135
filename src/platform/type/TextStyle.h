#pragma once
#include <cstdint>
#include <map>
#include <memory>
#include <string>

#include "platform/geometry/Color.h"

namespace Platform {

enum class Lettering : std::uint8_t {
  Normal = 0,
  Bold = 1,
  Italic = 2,
  Underline = 4,
  Strike = 8,
  LowerCase = 16,
  UpperCase = 32,
  SmallCaps = 64,
};

constexpr Lettering operator|(Lettering a, Lettering b) { return Lettering(std::uint8_t(a) | std::uint8_t(b)); }
constexpr Lettering& operator|=(Lettering& a, Lettering b) { return a = a | b; }
constexpr bool Has(Lettering all, Lettering one) { return std::uint8_t(all) & std::uint8_t(one); }

enum class HorizontalAlignment { Left, Center, Right, Justified };
// Baseline puts the last row's base line on the lower edge. CapHeight centres capital letters, as tiles need it.
enum class VerticalAlignment { Top, Middle, Bottom, Baseline, CapHeight };

// The horizontal and the vertical alignment. Value() is both as one number, for storing.
struct Alignment {
  HorizontalAlignment Horizontal = HorizontalAlignment::Left;
  VerticalAlignment Vertical = VerticalAlignment::Top;

  static constexpr Alignment Of(int value) {
    return {HorizontalAlignment(unsigned(value) % 4), VerticalAlignment(unsigned(value) / 4 % 5)};
  }
  constexpr int Value() const { return int(Vertical) * 4 + int(Horizontal); }
  constexpr bool operator==(const Alignment&) const = default;

  static const Alignment Center, MiddleLeft, MiddleRight;
};

inline constexpr Alignment Alignment::Center{HorizontalAlignment::Center, VerticalAlignment::Middle};
inline constexpr Alignment Alignment::MiddleLeft{HorizontalAlignment::Left, VerticalAlignment::Middle};
inline constexpr Alignment Alignment::MiddleRight{HorizontalAlignment::Right, VerticalAlignment::Middle};

enum class Overflow { Show, Ellipsis, Truncate };

struct TextSprite {
  std::string Icon;
  bool InTextColor = false;
};

// The icons of one label, by the numbers that its texts use. <sprite name="…"> uses the icon's name.
using SpriteSet = std::map<int, TextSprite>;

struct TextStyle {
  std::string Font = "Manrope";
  int Weight = 600;
  Lettering Letters = Lettering::Normal;
  Platform::Color Color = Platform::Color::Black;

  float Size = 21;
  // If true, the text gets the largest size at which it fits its box, and `Size` is ignored.
  bool AutoSize = false;
  float MinSize = 9, MaxSize = 21;

  // In parts of the font size. These are added to the font's own spacing.
  float CharacterSpacing = 0, WordSpacing = 0, LineSpacing = 0, ParagraphSpacing = 0;

  Alignment Align;
  bool Wrap = true;
  Platform::Overflow Overflow = Platform::Overflow::Show;

  // False for texts that players type: their tags are shown as text.
  bool ReadTags = true;
  std::shared_ptr<const SpriteSet> Sprites;

  bool operator==(const TextStyle&) const = default;
};

}
