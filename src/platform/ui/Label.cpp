#include "platform/ui/Label.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"
#include "platform/ui/Icons.h"

namespace Platform {

Label::Label() { CatchesPointer = false; }

Label::Label(std::string text, const TextStyle& style) : Words(std::move(text)), Looks(style) {
  CatchesPointer = false;
  Written.Write(Words, Looks);
}

void Label::SetText(std::string text) {
  if (Words == text) return;
  Words = std::move(text);
  Rewrite();
}

void Label::SetStyle(const TextStyle& style) {
  if (Looks == style) return;
  Looks = style;
  Rewrite();
}

void Label::ShowCharacters(int most) {
  Written.Show(most);
  Stage::Redraw();
}

void Label::Rewrite() {
  Written.Write(Words, Looks);
  Stage::Redraw();
  if (Working()) Layout::Changed(*this);
}

const TextLayout& Label::Lines() const {
  Written.Fit(Place().Size());
  return Written;
}

Extent Label::Wanted(Axis axis) const {
  float length = axis == Axis::Horizontal ? Written.PreferredWidth() : Written.PreferredHeight(Place().Size().X);
  return {-1, length, -1};
}

// Letters may reach beyond the box; by how much is known only when they are laid out.
Rect Label::Ink() const {
  Rect box = Place().Area(), text = Lines().Bounds();
  text.X += box.X;
  text.Y += box.Y;
  return Rect::Between({std::min(box.X, text.X), std::min(box.Y, text.Y)},
                       {std::max(box.Max().X, text.Max().X), std::max(box.Max().Y, text.Max().Y)})
      .Grown(Lines().FontSize() / 4);
}

void Label::DrawOn(Painter& pen, const Matrix& toPixels) {
  auto& text = Lines();
  Rect box = Place().Area();
  Matrix lines = toPixels * Matrix{1, 0, 0, 1, box.X, box.Y};

  auto bar = [&](const TextBar& it) { pen.Box(lines, it.Box, {.Fill = it.Color * Paint}); };
  for (auto& mark : text.Marks()) bar(mark);
  for (auto& run : text.Runs()) pen.Glyphs(lines, run.Glyphs, run.Color * Paint);
  for (auto& icon : text.Icons())
    if (auto sprite = Icons::Get(icon.Icon)) pen.Picture(lines, icon.Box, *sprite, {.Paint = icon.Tint * Paint});
  for (auto& stroke : text.Strokes()) bar(stroke);
}

}
