/*
 * Turns a text into letters, glyphs and widths, kept as lengths that are worked out for a font
 * size only when asked. Set reads the text and goes through its stretches; SetStretch measures
 * spaces and sprites itself and gives the words between them to SetWord. SetGaps comes last,
 * because it changes widths and glyphs that must already be there.
 */
#include "platform/type/TextStrip.h"

#include "platform/type/Fonts.h"
#include "platform/type/ShapedWord.h"

namespace Platform {

namespace {

bool StandsAlone(char32_t letter) { return letter <= ' ' || letter == Markup::SpriteLetter; }

const Face* FontFor(const TextStyle& style, Lettering letters) {
  // Bold is 200 heavier, but at least 700: a weight of 600 becomes 800, and 400 becomes 700.
  int weight = Has(letters, Lettering::Bold) ? std::max(style.Weight + 200, 700) : style.Weight;
  return Fonts::Get(style.Font, weight, Has(letters, Lettering::Italic));
}

}

void TextStrip::Set(std::string_view text, const TextStyle& style) {
  Font = FontFor(style, style.Letters);
  Read(Font ? text : "", style);
  Glyphs.clear();
  breaks_.clear();
  // Letters that SetStretch skips, such as line breaks, keep this empty width.
  Widths.assign(Letters.size(), {});
  for (std::size_t stretch = 0; stretch < Stretches.size(); ++stretch) SetStretch(stretch, style);
  SetGaps();
}

void TextStrip::SetStretch(std::size_t stretch, const TextStyle& style) {
  const TextFormat& format = Stretches[stretch].Format;
  const Face& font = *FontFor(style, format.Letters);
  int end = EndOf(stretch);

  for (int first = Stretches[stretch].First, next; first < end; first = next) {
    next = first + 1;
    char32_t letter = Letters[first];
    if (!StandsAlone(letter)) {
      while (next < end && !StandsAlone(Letters[next])) ++next;
      SetWord(font, first, next, stretch);
      continue;
    }
    float space = Shape(font, U" ").Widths[0];
    // A sprite takes 1.2 + 0.2 = 1.4 ems. Line breaks get 0 and are skipped below, so that the
    // letter spacing doesn't widen them.
    float ems = letter == SpriteLetter ? SpriteSide + SpriteMargin : letter == ' ' ? space + style.WordSpacing : 0;
    if (letter == '\t') ems = 4 * space;
    if (ems == 0) continue;
    Widths[first] = (Length{0, ems} + format.Spacing).In(format.Size);
    // In cells, a space is exactly one cell wide, without word or letter spacing.
    if (format.Cell != Length{} && letter == ' ') Widths[first] = format.Cell.In(format.Size);
  }
}

void TextStrip::SetWord(const Face& font, int first, int end, std::size_t stretch) {
  const TextFormat& format = Stretches[stretch].Format;
  const ShapedWord& word = Shape(font, std::u32string_view(Letters).substr(first, end - first));
  bool inCells = format.Cell != Length{};

  for (int i = first; i < end; ++i) {
    Length width = inCells ? format.Cell : Length{0, word.Widths[i - first]} + format.Spacing;
    Widths[i] = width.In(format.Size);
  }
  for (auto& glyph : word.Glyphs) {
    Length x{0, glyph.X};
    // Centres the letter in its cell: in a cell of 0.6 ems, a letter of 0.4 ems moves right by
    // 0.1.
    if (inCells) x = x + (format.Cell + Length{0, -word.Widths[glyph.Letter]}) * 0.5f;
    Glyphs.push_back({glyph.Font, glyph.Index, first + glyph.Letter, stretch, x.In(format.Size),
                      Length{0, glyph.Y}.In(format.Size)});
  }
}

// A gap moves the letter after it. A gap at the end widens the last letter.
void TextStrip::SetGaps() {
  for (auto& gap : Gaps) {
    if (Letters.empty()) return;
    // In a text of 5 letters, a gap before letter 5 widens letter 4 and leaves its glyphs in
    // place.
    int letter = std::min(gap.Before, int(Letters.size()) - 1);
    Widths[letter] = Widths[letter] + gap.Width;
    if (gap.Before == letter)
      for (auto& glyph : Glyphs)
        if (glyph.Letter == letter) glyph.X = glyph.X + gap.Width;
  }
}

LineBreak TextStrip::BreakBefore(int letter) const {
  // Set clears the breaks, so they are computed at most once for each text, and not at all if no
  // row is too long.
  if (breaks_.empty()) FindLineBreaks(Letters, breaks_);
  return breaks_[letter];
}

std::size_t TextStrip::StretchAt(int letter) const {
  // Finds the first stretch that starts after the letter and goes back by one. With starts at 0, 4
  // and 9, letter 4 is in stretch 1. The stretches must be in order.
  return std::size_t(std::ranges::upper_bound(Stretches, letter, {}, &Stretch::First) - Stretches.begin()) - 1;
}

float TextStrip::WidthOf(int first, int end, float size) const {
  float width = 0;
  for (int i = first; i < end; ++i) width += Widths[i].At(size);
  return width;
}

}
