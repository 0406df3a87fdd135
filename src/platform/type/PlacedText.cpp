/*
 * Places shaped text in a box: it chooses a font size, breaks the rows, drops those that are too
 * low and then gives characters and glyphs their positions. Y grows upwards from the lower edge of
 * the box, while the baselines of rows count from the top of the text and go down. A Placer does
 * this once and writes straight into the PlacedText. Rows are placed from first to last, because
 * the glyphs are taken in one pass and need the characters of their row before them.
 */
#include "platform/type/PlacedText.h"

#include "platform/type/ShapedWord.h"

namespace Platform {

namespace {

class Placer {
public:
  Placer(PlacedText& to, const TextStrip& strip, const TextStyle& style, Vec2 box)
      : to_(to), strip_(strip), style_(style), box_(box) {}

  void Place() {
    to_.Size = style_.AutoSize ? FittingSize() : style_.Size;
    // FittingSize may have tried another size last, so the rows are broken again.
    Break(to_.Size);
    std::size_t shown = RowsThatFit();
    to_.Cut = shown < rows_.size();
    rows_.resize(shown);
    // HideRest copies the last placed character, so it can't run without rows.
    if (rows_.empty()) return;

    top_ = UpperEdge();
    for (auto& row : rows_) PlaceRow(row, to_.Cut && &row == &rows_.back());
    HideRest();
  }

private:
  struct Ending {
    int Letter;  // the first letter that isn't shown
    float Width;
    bool Cut = false;
  };

  void Break(float size) { to_.Rows.Break(strip_, style_, size, style_.Wrap ? box_.X : 0); }

  // Tries only a few different sizes, so that few different glyphs have to be drawn.
  float FittingSize() {
    constexpr int steps = 64;
    float step = style_.MaxSize / steps;
    auto sizeAt = [&](int smaller) { return std::max(style_.MaxSize - step * float(smaller), style_.MinSize); };
    auto fits = [&](int smaller) {
      Break(sizeAt(smaller));
      return to_.Rows.Fit(box_);
    };
    if (style_.MinSize >= style_.MaxSize || fits(0)) return style_.MaxSize;

    // At step small, MinSize is reached. It isn't tried, so MinSize is used even if nothing fits.
    // With sizes from 10 to 64 a step is 1 and small starts at 55. If 40 is the largest size that
    // fits, the search tries 37, 51, 44, 41, 39 and 40.
    int tooLarge = 0, small = std::min(steps, int((style_.MaxSize - style_.MinSize) / step) + 1);
    while (small - tooLarge > 1) {
      int middle = (small + tooLarge) / 2;
      (fits(middle) ? small : tooLarge) = middle;
    }
    return sizeAt(small);
  }

  std::size_t RowsThatFit() const {
    if (style_.Overflow == Overflow::Show || rows_.empty()) return rows_.size();
    // The search starts at the second row, so the first one stays even if the box is too low for
    // it.
    auto tooLow =
        std::find_if(rows_.begin() + 1, rows_.end(), [&](auto& row) { return Exceeds(BottomOf(row), box_.Y); });
    return std::size_t(tooLow - rows_.begin());
  }

  // The distance from the top of the text down to the lower edge of the row: a descent of 0.2 at
  // size 20 and a baseline of -16 give 4 + 16 = 20.
  float BottomOf(const TextRow& row) const { return strip_.Font->Descent * row.LetterSize - row.Baseline; }

  // In a box 100 high, a text 40 high gets its upper edge at 70 for Middle and at 40 for Bottom.
  float UpperEdge() const {
    const TextRow &first = rows_.front(), &last = rows_.back();
    switch (style_.Align.Vertical) {
      case VerticalAlignment::Top: break;
      case VerticalAlignment::Middle: return (box_.Y + BottomOf(last)) / 2;
      case VerticalAlignment::Bottom: return BottomOf(last);
      case VerticalAlignment::Baseline: return -last.Baseline;
      // Centres the space between the top of the capitals in the first row and the last baseline.
      case VerticalAlignment::CapHeight:
        return (box_.Y - first.Baseline - last.Baseline - strip_.Font->CapHeight * first.LetterSize) / 2;
    }
    return box_.Y;
  }

  void PlaceRow(const TextRow& row, bool moreFollows) {
    Ending ending = EndingOf(row, moreFollows);
    float baseline = top_ + row.Baseline;
    // If no letter is left, the line still names its first one, so that its last letter isn't
    // before its first.
    to_.Lines.push_back({row.First, std::max(ending.Letter - 1, row.First), ending.Width, baseline});
    to_.Cut |= ending.Cut;

    PlaceCharacters(row, ending, baseline);
    PlaceGlyphs(row, ending, baseline);
    if (ending.Cut && style_.Overflow == Overflow::Ellipsis) PlaceDots(row, ending, baseline);
  }

  Ending EndingOf(const TextRow& row, bool moreFollows) const {
    Ending ending{row.Last + 1, row.Width};
    if (style_.Overflow == Overflow::Show || !(moreFollows || Exceeds(row.Width, box_.X))) return ending;

    float dots = style_.Overflow == Overflow::Ellipsis ? Dots().Widths[0] * row.LetterSize : 0;
    // Spaces are dropped too, so that the dots follow a letter directly. With a box of 95, dots of
    // 10 and a row of 100, two letters of 8 go, because 84 + 10 fits.
    while (ending.Letter > row.First && (strip_.IsSpace(ending.Letter - 1) || Exceeds(ending.Width + dots, box_.X)))
      ending.Width -= strip_.Widths[--ending.Letter].At(to_.Size);
    return {ending.Letter, ending.Width + dots, true};
  }

  void PlaceCharacters(const TextRow& row, const Ending& ending, float baseline) {
    float pen = StartOf(ending.Width), spread = SpreadOf(row, ending);
    float low = baseline - strip_.Font->Descent * row.LetterSize;
    float height = (strip_.Font->Ascent + strip_.Font->Descent) * row.LetterSize;
    // Letters behind the ending get a place without a width, because Characters is indexed by the
    // letter's number in the strip.
    for (int i = row.First; i < row.End; ++i) {
      float width = ending.Cut && i >= ending.Letter ? 0 : strip_.Widths[i].At(to_.Size);
      if (strip_.Letters[i] == ' ') width += spread;
      to_.Characters.push_back(
          {strip_.Letters[i], pen, pen + width, baseline, {pen, low, std::max(width, 0.f), height}});
      pen += width;
    }
  }

  float StartOf(float width) const {
    switch (style_.Align.Horizontal) {
      case HorizontalAlignment::Center: return (box_.X - width) / 2;
      case HorizontalAlignment::Right: return box_.X - width;
      default: return 0;
    }
  }

  // The additional width of each space in a justified line. The last line of a paragraph isn't justified.
  float SpreadOf(const TextRow& row, const Ending& ending) const {
    bool last = row.EndsParagraph || row.End == int(strip_.Letters.size());
    if (style_.Align.Horizontal != HorizontalAlignment::Justified || last || ending.Cut) return 0;
    auto spaces = std::ranges::count(strip_.Letters.begin() + row.First, strip_.Letters.begin() + row.Last, U' ');
    // A box of 200 and a row of 170 with three spaces give 10 to each space. A row without spaces
    // gets 0 instead of a division by zero.
    return spaces && box_.X > row.Width ? (box_.X - row.Width) / float(spaces) : 0;
  }

  void PlaceGlyphs(const TextRow& row, const Ending& ending, float baseline) {
    // nextGlyph_ goes on from row to row, which needs glyphs in the order of their letters. Glyphs
    // of cut letters are left out, but still passed over.
    for (; nextGlyph_ < strip_.Glyphs.size() && strip_.Glyphs[nextGlyph_].Letter < row.End; ++nextGlyph_) {
      auto& glyph = strip_.Glyphs[nextGlyph_];
      if (glyph.Letter >= ending.Letter) continue;
      float size = strip_.Stretches[glyph.Stretch].Format.Size.At(to_.Size);
      Vec2 pen{to_.Characters[glyph.Letter].Left + glyph.X.At(to_.Size), baseline + glyph.Y.At(to_.Size)};
      to_.Glyphs.push_back({glyph.Font, glyph.Index, size, pen});
      to_.Origins.push_back({glyph.Letter, glyph.Stretch});
    }
  }

  const ShapedWord& Dots() const { return Shape(*strip_.Font, U"…"); }

  void PlaceDots(const TextRow& row, const Ending& ending, float baseline) {
    // The dots belong to the last shown letter and so take its colour. If none is shown, they
    // start where the row starts.
    int letter = std::max(ending.Letter - 1, row.First);
    float pen = ending.Letter > row.First ? to_.Characters[letter].Right : to_.Characters[letter].Left;
    for (auto& dot : Dots().Glyphs) {
      to_.Glyphs.push_back({dot.Font, dot.Index, row.LetterSize, {pen + dot.X * row.LetterSize, baseline}});
      to_.Origins.push_back({letter, strip_.StretchAt(letter)});
    }
  }

  // Places the letters that aren't shown at the end, without a width. So every letter of the text has a place.
  void HideRest() {
    PlacedCharacter end = to_.Characters.back();
    end.Left = end.Box.X = end.Right;
    end.Box.Width = 0;
    while (to_.Characters.size() < strip_.Letters.size()) {
      end.Letter = strip_.Letters[to_.Characters.size()];
      to_.Characters.push_back(end);
    }
  }

  PlacedText& to_;
  // Another name for the rows in to_, so it must be declared after to_.
  std::vector<TextRow>& rows_ = to_.Rows.All;
  const TextStrip& strip_;
  const TextStyle& style_;
  const Vec2 box_;
  float top_ = 0;
  std::size_t nextGlyph_ = 0;
};

}

void PlacedText::Place(const TextStrip& strip, const TextStyle& style, Vec2 box) {
  Glyphs.clear();
  Origins.clear();
  Characters.clear();
  Lines.clear();
  Placer(*this, strip, style, box).Place();
}

}
