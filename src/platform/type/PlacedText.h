#pragma once
#include "platform/type/TextLayout.h"
#include "platform/type/TextRows.h"

namespace Platform {

// Text at its place in a box, not yet coloured.
struct PlacedText {
  // A box that is flat in one direction does not limit the text that way.
  void Place(const TextStrip&, const TextStyle&, Vec2 box);

  struct Origin {
    int Letter;
    std::size_t Stretch;
  };

  std::vector<PlacedGlyph> Glyphs;
  std::vector<Origin> Origins;  // of the glyphs
  std::vector<PlacedCharacter> Characters;
  std::vector<TextLine> Lines;
  TextRows Rows;
  float Size = 0;
  bool Cut = false;
};

}
