#pragma once
#include <cstdint>
#include <filesystem>
#include <memory>

#include "platform/geometry/Geometry.h"

typedef struct FT_FaceRec_* FT_Face;
struct hb_font_t;

namespace Platform {

// One font file. Lengths are in parts of the font size.
class Face {
public:
  // A file that is missing or is no font gives nothing and a line in the log.
  // `slant` leans the letters to the right by this part of their height.
  static std::shared_ptr<Face> Load(const std::filesystem::path&, float slant = 0);
  ~Face();

  Face(const Face&) = delete;
  Face& operator=(const Face&) = delete;

  std::uint32_t GlyphOf(char32_t letter) const;  // 0 when the font lacks it

  const FT_Face Handle;
  hb_font_t* const Shapes;                             // the same font for HarfBuzz, in font units
  const float Ascent, Descent, LineHeight, CapHeight;  // the descent is positive

private:
  explicit Face(FT_Face);
};

// A glyph in its place: the pen position on the base line, y up.
struct PlacedGlyph {
  const Face* Font;
  std::uint32_t Index;
  float Size;
  Vec2 Pen;
};

}
