#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "platform/type/TextStyle.h"

namespace Platform {

// A length that may grow with the font size.
struct Length {
  float Units = 0, Ems = 0;

  constexpr float At(float size) const { return Units + Ems * size; }
  // Measured in a font whose own size is such a length.
  constexpr Length In(Length size) const { return {Units + Ems * size.Units, Ems * size.Ems}; }
  constexpr Length operator+(Length o) const { return {Units + o.Units, Ems + o.Ems}; }
  constexpr Length operator*(float by) const { return {Units * by, Ems * by}; }
  constexpr bool operator==(const Length&) const = default;
};

// The colour of the label, unless a tag gives another; always fading with the label.
struct Ink {
  std::optional<Color> Own;
  float Alpha = 1;

  Color On(const Color& label) const { return Own.value_or(label).WithAlpha(Alpha * label.A); }
};

// How a stretch of text is written.
struct TextFormat {
  Lettering Letters = Lettering::Normal;
  Length Size{0, 1};
  Length Spacing;  // behind each character
  Length Cell;     // the width that all characters take; none when it is zero
  Platform::Ink Ink;
  std::optional<Color> Mark;
  std::string_view Link;
};

// A text taken apart into its letters and how they are written. The text itself must stay: links point into it.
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

// What stays of a text when everything in angle brackets goes.
std::string WithoutTags(std::string_view);

}
