#pragma once
#include <cstdint>
#include <filesystem>
#include <memory>

#include "platform/geometry/Geometry.h"

typedef struct FT_FaceRec_* FT_Face;
struct hb_font_t;

namespace Platform {

// A font file. Lengths are in parts of the font size.
class Face {
public:
  // Returns null and logs a line if the file is no font. `slant` leans the letters, by this part of their height.
  static std::shared_ptr<Face> Load(const std::filesystem::path&, float slant = 0);
  ~Face();

  Face(const Face&) = delete;
  Face& operator=(const Face&) = delete;

  std::uint32_t GlyphOf(char32_t letter) const;  // 0 if the font lacks the letter

  const FT_Face Handle;
  hb_font_t* const Shapes;                             // the same font for HarfBuzz, in font units
  const float Ascent, Descent, LineHeight, CapHeight;  // all are positive

private:
  explicit Face(FT_Face);
};

// A glyph at its place: the pen's position on the base line. The y axis points up.
struct PlacedGlyph {
  const Face* Font;
  std::uint32_t Index;
  float Size;
  Vec2 Pen;
};

}
