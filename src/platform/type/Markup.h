#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/type/TextStyle.h"

namespace Platform {

// A length with a fixed part and a part that grows with the font size.
struct Length {
  float Units = 0, Ems = 0;

  constexpr float At(float size) const { return Units + Ems * size; }
  // Converts a length in a font whose own size is a Length.
  constexpr Length In(Length size) const { return {Units + Ems * size.Units, Ems * size.Ems}; }
  constexpr Length operator+(Length o) const { return {Units + o.Units, Ems + o.Ems}; }
  constexpr Length operator*(float by) const { return {Units * by, Ems * by}; }
  constexpr bool operator==(const Length&) const = default;
};

// The colour of letters. It is the label's colour unless a tag gives another one. Both fade with the label.
struct Ink {
  std::optional<Color> Own;
  float Alpha = 1;

  Color On(const Color& label) const { return Own.value_or(label).WithAlpha(Alpha * label.A); }
};

struct TextFormat {
  Lettering Letters = Lettering::Normal;
  Length Size{0, 1};
  Length Spacing;  // the space after each character
  Length Cell;     // a fixed width for all characters, or zero for none
  Platform::Ink Ink;
  std::optional<Color> Mark;
  std::string_view Link;
};

// A text, split into its letters and their formats. The text must outlive it, because links point into the text.
struct Markup {
  struct Stretch {
    int First;
    TextFormat Format;
  };
  struct Gap {
    int Before;
    Length Width;
  };
  struct Sprite {
    int At;
    const TextSprite* Icon;
  };

  static constexpr char32_t SpriteLetter = 0xFFFC;

  void Read(std::string_view, const TextStyle&);
  int EndOf(std::size_t stretch) const {
    return stretch + 1 < Stretches.size() ? Stretches[stretch + 1].First : int(Letters.size());
  }

  std::u32string Letters;
  std::vector<Stretch> Stretches;
  std::vector<Gap> Gaps;
  std::vector<Sprite> Sprites;
};

std::string WithoutTags(std::string_view);

}
