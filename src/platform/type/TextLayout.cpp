/*
 * Keeps a text with its style and box, and works out the rest only when it is asked for. Write,
 * Fit and Paint store what changed and reset IsPlaced or IsPainted. The reading methods then call
 * Parts::Place for positions, or Parts::Paint for coloured runs, icons and bars, which places the
 * text first if needed. A new colour alone leaves the positions as they are. Preferred sizes are
 * measured in separate rows.
 */
#include "platform/type/TextLayout.h"

#include "platform/type/PlacedText.h"

namespace Platform {

// Lives on the heap, so its address stays the same when a TextLayout is moved. That matters
// because links in the strip point into Text.
struct TextLayout::Parts {
  std::string Text;
  TextStyle Style;
  Vec2 Box;

  TextStrip Strip;
  PlacedText Placed;
  // For measuring only, so that the rows in Placed stay those of the real box.
  TextRows Trial;
  bool IsPlaced = false, IsPainted = false;

  std::vector<GlyphRun> Runs;
  std::vector<PlacedIcon> Icons;
  std::vector<TextBar> Marks, Strokes;

  const PlacedText& Place() {
    if (!IsPlaced) Placed.Place(Strip, Style, Box);
    // Comes before IsPlaced is set: if the text had to be placed just now, the old painting no
    // longer matches.
    IsPainted &= IsPlaced;
    IsPlaced = true;
    return Placed;
  }

  Parts& Paint() {
    if (IsPlaced && IsPainted) return *this;
    Place();
    Runs.clear();
    Icons.clear();
    Marks.clear();
    Strokes.clear();
    PaintGlyphs();
    PaintIcons();
    for (auto& line : Placed.Lines) PaintBars(line);
    IsPainted = true;
    return *this;
  }

  void PaintGlyphs() {
    std::span<const PlacedGlyph> glyphs = Placed.Glyphs;
    auto& origins = Placed.Origins;
    for (std::size_t first = 0, next; first < glyphs.size(); first = next) {
      Color color = Strip.Stretches[origins[first].Stretch].Format.Ink.On(Style.Color);
      for (next = first + 1; next < glyphs.size() && origins[next].Stretch == origins[first].Stretch;) ++next;
      if (color.A <= 0) continue;
      // Neighbouring stretches of one colour, such as a bold word in plain text, share a run.
      // Their glyphs must also follow each other directly, because invisible ones in between are
      // left out.
      bool goesOn =
          !Runs.empty() && Runs.back().Color == color && std::to_address(Runs.back().Glyphs.end()) == &glyphs[first];
      if (goesOn)
        Runs.back().Glyphs = {Runs.back().Glyphs.data(), &glyphs[next - 1] + 1};
      else
        Runs.push_back({glyphs.subspan(first, next - first), color});
    }
  }

  void PaintIcons() {
    for (auto& sprite : Strip.Sprites) {
      auto& place = Placed.Characters[sprite.At];
      // Letters that were cut off or hidden have no width, and their sprites aren't drawn.
      if (place.Box.Width == 0) continue;
      auto& format = Strip.Stretches[Strip.StretchAt(sprite.At)].Format;
      float size = format.Size.At(Placed.Size), side = TextStrip::SpriteSide * size;
      Color ink = format.Ink.On(Style.Color);
      // The icon is centred on half the height of a capital: with a cap height of 0.7 and a size
      // of 20, that is 7 above the baseline.
      Vec2 middle{(place.Left + place.Right) / 2, place.Baseline + Strip.Font->CapHeight * size / 2};
      // An icon that doesn't take the text's colour still takes its alpha, so that it fades along
      // with the text.
      Icons.push_back({sprite.Icon->Icon,
                       {middle.X - side / 2, middle.Y - side / 2, side, side},
                       sprite.Icon->InTextColor ? ink : Color::White.WithAlpha(ink.A)});
    }
  }

  void PaintBars(const TextLine& line) {
    for (std::size_t i = 0; i < Strip.Stretches.size(); ++i) {
      // The letters that the stretch and the line have in common: a stretch from 5 to 14 and a
      // line from 10 to 20 give 10 to 14.
      int first = std::max(Strip.Stretches[i].First, line.First), last = std::min(Strip.EndOf(i) - 1, line.Last);
      if (first > last) continue;

      auto& format = Strip.Stretches[i].Format;
      auto &from = Placed.Characters[first], &to = Placed.Characters[last];
      float size = format.Size.At(Placed.Size);
      // The value is the lower edge as a part of the font size. At size 30 the underline has its
      // lower edge 5.1 below the baseline and is 2 thick.
      auto bar = [&](float above) {
        return Rect{from.Left, line.Baseline + above * size, to.Right - from.Left, size / 15};
      };
      if (format.Mark)
        Add(Marks, {{from.Left, from.Box.Y, to.Right - from.Left, from.Box.Height}, format.Mark->Faded(Style.Color.A)});
      if (Has(format.Letters, Lettering::Underline)) Add(Strokes, {bar(-0.17f), format.Ink.On(Style.Color)});
      if (Has(format.Letters, Lettering::Strike)) Add(Strokes, {bar(0.25f), format.Ink.On(Style.Color)});
    }
  }

  // Joins bars that touch each other, so that there is no visible seam where the format changes.
  static void Add(std::vector<TextBar>& bars, const TextBar& bar) {
    // Strokes of different font sizes differ in height, so they stay separate.
    for (auto& old : bars)
      if (old.Color == bar.Color && old.Box.Y == bar.Box.Y && old.Box.Height == bar.Box.Height &&
          old.Box.X + old.Box.Width == bar.Box.X) {
        old.Box.Width += bar.Box.Width;
        return;
      }
    bars.push_back(bar);
  }
};

TextLayout::TextLayout() : parts_(std::make_unique<Parts>()) {}
TextLayout::TextLayout(std::string_view text, const TextStyle& style, Vec2 box) : TextLayout() {
  Write(text, style);
  Fit(box);
}
// Defined here, because unique_ptr needs the full type of Parts to delete it.
TextLayout::~TextLayout() = default;
TextLayout::TextLayout(TextLayout&&) noexcept = default;
TextLayout& TextLayout::operator=(TextLayout&&) noexcept = default;

void TextLayout::Write(std::string_view text, const TextStyle& style) {
  // The colour is taken over first, so the comparison of styles below sees only the other
  // differences. A text that only changed its colour is painted again, but not placed again.
  Paint(style.Color);
  if (parts_->Text == text && parts_->Style == style) return;
  parts_->Text = text;
  parts_->Style = style;
  // Takes the stored copy and not the argument, because links keep pointing into it.
  parts_->Strip.Set(parts_->Text, parts_->Style);
  parts_->IsPlaced = false;
}

void TextLayout::Fit(Vec2 box) {
  // Infinite, NaN and negative sides become 0, which means no limit.
  auto length = [](float side) { return std::isfinite(side) ? std::max(side, 0.f) : 0; };
  box = {length(box.X), length(box.Y)};
  if (parts_->Box == box) return;
  parts_->Box = box;
  parts_->IsPlaced = false;
}

void TextLayout::Paint(Color color) {
  if (parts_->Style.Color == color) return;
  parts_->Style.Color = color;
  parts_->IsPainted = false;
}

float TextLayout::PreferredWidth() const {
  // With AutoSize the largest size is measured, as if there were room for it. The width of 0
  // switches wrapping off.
  parts_->Trial.Break(parts_->Strip, parts_->Style, parts_->Style.AutoSize ? parts_->Style.MaxSize : parts_->Style.Size,
                      0);
  return parts_->Trial.Width;
}

float TextLayout::PreferredHeight(float width) const {
  parts_->Trial.Break(parts_->Strip, parts_->Style, parts_->Style.AutoSize ? parts_->Style.MaxSize : parts_->Style.Size,
                      parts_->Style.Wrap ? width : 0);
  return parts_->Trial.Height;
}

// The span points into the parts, so it holds only until something is changed and read again.
std::span<const TextBar> TextLayout::Marks() const { return parts_->Paint().Marks; }
std::span<const GlyphRun> TextLayout::Runs() const { return parts_->Paint().Runs; }
std::span<const PlacedIcon> TextLayout::Icons() const { return parts_->Paint().Icons; }
std::span<const TextBar> TextLayout::Strokes() const { return parts_->Paint().Strokes; }

std::span<const TextLine> TextLayout::Lines() const { return parts_->Place().Lines; }
std::span<const PlacedCharacter> TextLayout::Characters() const { return parts_->Place().Characters; }
float TextLayout::FontSize() const { return parts_->Place().Size; }
bool TextLayout::Cut() const { return parts_->Place().Cut; }

Rect TextLayout::Bounds() const {
  auto& placed = parts_->Place();
  if (placed.Lines.empty()) return {};
  // The limits start reversed, so the first line replaces both.
  Vec2 low{std::numeric_limits<float>::max(), 0}, high{std::numeric_limits<float>::lowest(), 0};
  for (auto& line : placed.Lines) {
    float left = placed.Characters[line.First].Left;
    low.X = std::min(low.X, left);
    high.X = std::max(high.X, left + line.Width);
  }
  // Y grows upwards, so the last line gives the lower edge and the first line the upper one.
  low.Y = placed.Characters[placed.Lines.back().First].Box.Y;
  high.Y = placed.Characters[placed.Lines.front().First].Box.Max().Y;
  return Rect::Between(low, high);
}

int TextLayout::CharacterNear(Vec2 point) const {
  // The nearest line is chosen first, then the nearest character in it.
  auto distance = [&](const PlacedCharacter& character) {
    // Both distances are 0 inside the box. Pairs are compared by their first part, the vertical
    // distance, and the horizontal one only decides between equals.
    Vec2 low = character.Box.Min(), high = character.Box.Max();
    return std::pair(std::abs(point.Y - std::clamp(point.Y, low.Y, high.Y)),
                     std::abs(point.X - std::clamp(point.X, low.X, high.X)));
  };
  auto characters = Characters();
  // Of several equally near characters the first one is taken. Without characters the answer is
  // -1.
  return characters.empty() ? -1 : int(std::ranges::min_element(characters, {}, distance) - characters.begin());
}

std::string_view TextLayout::LinkAt(Vec2 point) const {
  auto characters = Characters();
  auto hit = std::ranges::find_if(characters, [&](auto& character) { return character.Box.Contains(point); });
  if (hit == characters.end()) return {};
  // The link is a part of the stored text, so it lasts until a new text is written. It is empty
  // for letters without a link.
  return parts_->Strip.Stretches[parts_->Strip.StretchAt(int(hit - characters.begin()))].Format.Link;
}

}
