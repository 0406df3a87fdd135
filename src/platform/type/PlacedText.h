#pragma once
#include "platform/type/TextLayout.h"
#include "platform/type/TextRows.h"

namespace Platform {

// A text, placed in a box but not coloured yet.
struct PlacedText {
  // If the box has no width or no height, the text isn't limited in that direction.
  void Place(const TextStrip&, const TextStyle&, Vec2 box);

  struct Origin {
    int Letter;
    std::size_t Stretch;
  };

  std::vector<PlacedGlyph> Glyphs;
  std::vector<Origin> Origins;  // one for each glyph
  std::vector<PlacedCharacter> Characters;
  std::vector<TextLine> Lines;
  TextRows Rows;
  float Size = 0;
  bool Cut = false;
};

}
