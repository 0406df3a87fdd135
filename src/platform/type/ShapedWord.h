#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

namespace Platform {

class Face;

// A word as its font draws it. Lengths are in parts of the font size.
struct ShapedWord {
  struct Glyph {
    const Face* Font;  // another than asked for when that one lacks the letter
    std::uint32_t Index;
    int Letter;
    float X, Y;  // from where the letter starts
  };

  std::vector<Glyph> Glyphs;
  std::vector<float> Widths;  // of each letter
};

// Words come back again and again, so they are kept. The answer holds until the next call.
const ShapedWord& Shape(const Face&, std::u32string_view word);

// Whether the letter only changes the one before it, like an accent of its own.
bool Clings(char32_t letter);

}
