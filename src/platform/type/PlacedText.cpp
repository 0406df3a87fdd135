#include "platform/type/PlacedText.h"

#include "platform/type/ShapedWord.h"

namespace Platform {

namespace {

class Placer {
public:
  Placer(PlacedText& to, const TextStrip& strip, const TextStyle& style, Vec2 box)
      : To(to), Strip(strip), Style(style), Box(box) {}

  void Place() {
    To.Size = Style.AutoSize ? FittingSize() : Style.Size;
    Break(To.Size);
    std::size_t shown = RowsThatFit();
    To.Cut = shown < Rows.size();
    Rows.resize(shown);
    if (Rows.empty()) return;

    Top = UpperEdge();
    for (auto& row : Rows) PlaceRow(row, To.Cut && &row == &Rows.back());
    HideRest();
  }

private:
  struct Ending {
    int Letter;  // the first that is not shown
    float Width;
    bool Cut = false;
  };

  void Break(float size) { To.Rows.Break(Strip, Style, size, Style.Wrap ? Box.X : 0); }

  // Few different sizes, so that few different glyphs have to be drawn.
  float FittingSize() {
    constexpr int steps = 64;
    float step = Style.MaxSize / steps;
    auto sizeAt = [&](int smaller) { return std::max(Style.MaxSize - step * float(smaller), Style.MinSize); };
    auto fits = [&](int smaller) {
      Break(sizeAt(smaller));
      return To.Rows.Fit(Box);
    };
    if (Style.MinSize >= Style.MaxSize || fits(0)) return Style.MaxSize;

    int tooLarge = 0, small = std::min(steps, int((Style.MaxSize - Style.MinSize) / step) + 1);
    while (small - tooLarge > 1) {
      int middle = (small + tooLarge) / 2;
      (fits(middle) ? small : tooLarge) = middle;
    }
    return sizeAt(small);
  }

  std::size_t RowsThatFit() const {
    if (Style.Overflow == Overflow::Show || Rows.empty()) return Rows.size();
    auto tooLow = std::find_if(Rows.begin() + 1, Rows.end(), [&](auto& row) { return Exceeds(BottomOf(row), Box.Y); });
    return std::size_t(tooLow - Rows.begin());
  }

  float BottomOf(const TextRow& row) const { return Strip.Font->Descent * row.LetterSize - row.Baseline; }

  float UpperEdge() const {
    const TextRow &first = Rows.front(), &last = Rows.back();
    switch (Style.Align.Vertical) {
      case VerticalAlignment::Top: break;
      case VerticalAlignment::Middle: return (Box.Y + BottomOf(last)) / 2;
      case VerticalAlignment::Bottom: return BottomOf(last);
      case VerticalAlignment::Baseline: return -last.Baseline;
      case VerticalAlignment::CapHeight:
        return (Box.Y - first.Baseline - last.Baseline - Strip.Font->CapHeight * first.LetterSize) / 2;
    }
    return Box.Y;
  }

  void PlaceRow(const TextRow& row, bool moreFollows) {
    Ending ending = EndingOf(row, moreFollows);
    float baseline = Top + row.Baseline;
    To.Lines.push_back({row.First, std::max(ending.Letter - 1, row.First), ending.Width, baseline});
    To.Cut |= ending.Cut;

    PlaceCharacters(row, ending, baseline);
    PlaceGlyphs(row, ending, baseline);
    if (ending.Cut && Style.Overflow == Overflow::Ellipsis) PlaceDots(row, ending, baseline);
  }

  Ending EndingOf(const TextRow& row, bool moreFollows) const {
    Ending ending{row.Last + 1, row.Width};
    if (Style.Overflow == Overflow::Show || !(moreFollows || Exceeds(row.Width, Box.X))) return ending;

    float dots = Style.Overflow == Overflow::Ellipsis ? Dots().Widths[0] * row.LetterSize : 0;
    while (ending.Letter > row.First && (Strip.IsSpace(ending.Letter - 1) || Exceeds(ending.Width + dots, Box.X)))
      ending.Width -= Strip.Widths[--ending.Letter].At(To.Size);
    return {ending.Letter, ending.Width + dots, true};
  }

  void PlaceCharacters(const TextRow& row, const Ending& ending, float baseline) {
    float pen = StartOf(ending.Width), spread = SpreadOf(row, ending);
    float low = baseline - Strip.Font->Descent * row.LetterSize;
    float height = (Strip.Font->Ascent + Strip.Font->Descent) * row.LetterSize;
    for (int i = row.First; i < row.End; ++i) {
      float width = ending.Cut && i >= ending.Letter ? 0 : Strip.Widths[i].At(To.Size);
      if (Strip.Letters[i] == ' ') width += spread;
      To.Characters.push_back({Strip.Letters[i], pen, pen + width, baseline, {pen, low, std::max(width, 0.f), height}});
      pen += width;
    }
  }

  float StartOf(float width) const {
    switch (Style.Align.Horizontal) {
      case HorizontalAlignment::Center: return (Box.X - width) / 2;
      case HorizontalAlignment::Right: return Box.X - width;
      default: return 0;
    }
  }

  // What each space of a justified line takes on; the last line of a paragraph stays as it is.
  float SpreadOf(const TextRow& row, const Ending& ending) const {
    bool last = row.EndsParagraph || row.End == int(Strip.Letters.size());
    if (Style.Align.Horizontal != HorizontalAlignment::Justified || last || ending.Cut) return 0;
    auto spaces = std::ranges::count(Strip.Letters.begin() + row.First, Strip.Letters.begin() + row.Last, U' ');
    return spaces && Box.X > row.Width ? (Box.X - row.Width) / float(spaces) : 0;
  }

  void PlaceGlyphs(const TextRow& row, const Ending& ending, float baseline) {
    for (; NextGlyph < Strip.Glyphs.size() && Strip.Glyphs[NextGlyph].Letter < row.End; ++NextGlyph) {
      auto& glyph = Strip.Glyphs[NextGlyph];
      if (glyph.Letter >= ending.Letter) continue;
      float size = Strip.Stretches[glyph.Stretch].Format.Size.At(To.Size);
      Vec2 pen{To.Characters[glyph.Letter].Left + glyph.X.At(To.Size), baseline + glyph.Y.At(To.Size)};
      To.Glyphs.push_back({glyph.Font, glyph.Index, size, pen});
      To.Origins.push_back({glyph.Letter, glyph.Stretch});
    }
  }

  const ShapedWord& Dots() const { return Shape(*Strip.Font, U"…"); }

  void PlaceDots(const TextRow& row, const Ending& ending, float baseline) {
    int letter = std::max(ending.Letter - 1, row.First);
    float pen = ending.Letter > row.First ? To.Characters[letter].Right : To.Characters[letter].Left;
    for (auto& dot : Dots().Glyphs) {
      To.Glyphs.push_back({dot.Font, dot.Index, row.LetterSize, {pen + dot.X * row.LetterSize, baseline}});
      To.Origins.push_back({letter, Strip.StretchAt(letter)});
    }
  }

  // Letters that are cut off stand without width at the end, so that every letter of the text has its place.
  void HideRest() {
    PlacedCharacter end = To.Characters.back();
    end.Left = end.Box.X = end.Right;
    end.Box.Width = 0;
    while (To.Characters.size() < Strip.Letters.size()) {
      end.Letter = Strip.Letters[To.Characters.size()];
      To.Characters.push_back(end);
    }
  }

  PlacedText& To;
  std::vector<TextRow>& Rows = To.Rows.All;
  const TextStrip& Strip;
  const TextStyle& Style;
  const Vec2 Box;
  float Top = 0;
  std::size_t NextGlyph = 0;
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
