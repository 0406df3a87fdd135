#pragma once
#include "platform/type/Face.h"
#include "platform/type/LineBreaks.h"
#include "platform/type/Markup.h"

namespace Platform {

// A text in one long line, for any font size. TextRows breaks it into rows.
class TextStrip : public Markup {
public:
  struct Glyph {
    const Face* Font;
    std::uint32_t Index;
    int Letter;
    std::size_t Stretch;
    Length X, Y;  // from the start of the letter
  };

  void Set(std::string_view text, const TextStyle&);

  bool IsSpace(int letter) const {
    return Letters[letter] == ' ' || Letters[letter] == '\n' || Letters[letter] == '\t';
  }
  LineBreak BreakBefore(int letter) const;
  std::size_t StretchAt(int letter) const;
  float WidthOf(int first, int end, float size) const;

  const Face* Font = nullptr;
  std::vector<Glyph> Glyphs;
  std::vector<Length> Widths;  // one for each letter

  static constexpr float SpriteSide = 1.2f, SpriteMargin = 0.2f;  // in parts of the font size

private:
  void SetStretch(std::size_t stretch, const TextStyle&);
  void SetWord(const Face&, int first, int end, std::size_t stretch);
  void SetGaps();

  mutable std::vector<LineBreak> breaks_;  // computed when the first line is too long
};

}
