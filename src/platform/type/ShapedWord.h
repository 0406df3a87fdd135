#pragma once
#include <cstdint>
#include <vector>

namespace Platform {

class Face;

// The glyphs of a word in a font. Lengths are in parts of the font size.
struct ShapedWord {
  struct Glyph {
    const Face* Font;  // another font than the requested one if that lacks the letter
    std::uint32_t Index;
    int Letter;
    float X, Y;  // from the start of the letter
  };

  std::vector<Glyph> Glyphs;
  std::vector<float> Widths;  // one for each letter
};

// Words are kept, because most of them are needed again. The result is valid until the next call.
const ShapedWord& Shape(const Face&, std::u32string_view word);

// True for a character that only changes the letter before it, such as a separate accent.
bool Clings(char32_t letter);

}
