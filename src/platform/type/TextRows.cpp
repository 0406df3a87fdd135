/*
 * Breaks a strip into rows for one font size and width and stacks them downwards. Each row starts
 * at the End of the row before. RowFrom finds that End, LargestLetter the row's letter size and
 * Stack its base line. Fit judges the rows of the latest Break.
 */
#include "platform/type/TextRows.h"

#include "platform/type/ShapedWord.h"

namespace Platform {

namespace {

int BreakBefore(const TextStrip& strip, int first, int tooFar) {
  // An Unwanted break is taken only if the whole row has no Welcome one. A break before first is
  // not tried, as it would leave the row empty.
  for (auto least : {LineBreak::Welcome, LineBreak::Unwanted})
    for (int i = tooFar; i > first; --i)
      if (strip.BreakBefore(i) >= least) return i;
  return -1;
}

TextRow RowFrom(const TextStrip& strip, int first, float size, float width) {
  int count = int(strip.Letters.size());
  TextRow row{.First = first, .End = count};
  float pen = 0;
  for (int i = first; i < count; ++i) {
    pen += strip.Widths[i].At(size);
    if (strip.Letters[i] == '\n') {
      row.End = i + 1;
      row.EndsParagraph = true;
      break;
    }
    // The first letter is taken even if it is too wide, so that Break always moves on. Spaces may
    // hang over the edge.
    if (i == first || strip.IsSpace(i) || !Exceeds(pen, width)) continue;

    row.End = BreakBefore(strip, first, i);
    if ((row.TearsWord = row.End < 0))
      for (row.End = i; row.End > first + 1 && Clings(strip.Letters[row.End]);) --row.End;
    break;
  }
  return row;
}

float LargestLetter(const TextStrip& strip, const TextRow& row, float size) {
  float largest = 0;
  for (std::size_t i = 0; i < strip.Stretches.size(); ++i)
    if (strip.Stretches[i].First < row.End && strip.EndOf(i) > row.First)
      largest = std::max(largest, strip.Stretches[i].Format.Size.At(size));
  return largest;
}

}

void TextRows::Break(const TextStrip& strip, const TextStyle& style, float size, float width) {
  All.clear();
  Width = Height = 0;
  if (!strip.Font) return;

  for (int first = 0; first < int(strip.Letters.size()); first = All.back().End) {
    TextRow row = RowFrom(strip, first, size, width);
    for (row.Last = row.End - 1; row.Last > first && strip.IsSpace(row.Last);) --row.Last;
    row.Width = strip.IsSpace(row.Last) ? 0 : strip.WidthOf(first, row.Last + 1, size);
    row.LetterSize = LargestLetter(strip, row, size);
    Width = std::max(Width, row.Width);
    // Stack must come before push_back, because it takes All.back() for the row above.
    Stack(row, *strip.Font, style);
    All.push_back(row);
  }
}

void TextRows::Stack(TextRow& row, const Face& font, const TextStyle& style) {
  if (!All.empty()) {
    // With a line height of 1.4, an ascent of 1 and a descent of 0.3, the gap is 0.1. At size 20
    // the base lines are then at -20 and -48.
    float gap = font.LineHeight - font.Ascent - font.Descent + style.LineSpacing;
    if (All.back().EndsParagraph) gap += style.ParagraphSpacing;
    Height += gap * row.LetterSize;
  }
  row.Baseline = -Height - font.Ascent * row.LetterSize;
  Height = -row.Baseline + font.Descent * row.LetterSize;
}

bool TextRows::Fit(Vec2 box) const {
  return !Exceeds(Width, box.X) && !Exceeds(Height, box.Y) && std::ranges::none_of(All, &TextRow::TearsWord);
}

}
