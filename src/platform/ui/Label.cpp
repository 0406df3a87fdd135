/*
 * Shows a text by drawing the parts that a TextLayout makes of it. A new text or style is written
 * to the layout at once, but the box is passed on only in Lines, so drawing and ink must go
 * through Lines.
 */
#include "platform/ui/Label.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"
#include "platform/ui/Icons.h"

namespace Platform {

Label::Label() { CatchesPointer = false; }

Label::Label(std::string text, const TextStyle& style) : text_(std::move(text)), style_(style) {
  CatchesPointer = false;
  lines_.Write(text_, style_);
}

void Label::SetText(std::string text) {
  if (text_ == text) return;
  text_ = std::move(text);
  Rewrite();
}

void Label::SetStyle(const TextStyle& style) {
  if (style_ == style) return;
  style_ = style;
  Rewrite();
}

void Label::Rewrite() {
  lines_.Write(text_, style_);
  Stage::Redraw();
  if (Working()) Layout::Changed(*this);
}

const TextLayout& Label::Lines() const {
  // Checked on each call, because no setter passes the size on. An unchanged size costs no new
  // layout.
  lines_.Fit(Place().Size());
  return lines_;
}

Extent Label::Wanted(Axis axis) const {
  // The height depends on the width that the label has now, so the width must be settled before
  // the height is asked for.
  float length = axis == Axis::Horizontal ? lines_.PreferredWidth() : lines_.PreferredHeight(Place().Size().X);
  return {.Preferred = length};
}

// Letters may reach beyond the box. Only the layout knows how far.
Rect Label::Ink() const {
  Rect box = Place().Area(), text = Lines().Bounds();
  // The bounds count from the box's lower left corner, so they are moved to the node's coordinates
  // before the two are joined.
  text.X += box.X;
  text.Y += box.Y;
  return Rect::Between({std::min(box.X, text.X), std::min(box.Y, text.Y)},
                       {std::max(box.Max().X, text.Max().X), std::max(box.Max().Y, text.Max().Y)})
      .Grown(Lines().FontSize() / 4);
}

void Label::DrawOn(Painter& painter, const Matrix& toPixels) {
  auto& text = Lines();
  Rect box = Place().Area();
  Matrix lines = toPixels * Matrix{1, 0, 0, 1, box.X, box.Y};

  auto bar = [&](const TextBar& it) { painter.Box(lines, it.Box, {.Fill = it.Color * color_}); };
  // Marks are drawn first to lie behind the letters, and strokes last to lie over them.
  for (auto& mark : text.Marks()) bar(mark);
  for (auto& run : text.Runs()) painter.Glyphs(lines, run.Glyphs, run.Color * color_);
  for (auto& icon : text.Icons())
    if (auto sprite = Icons::Get(icon.Icon)) painter.Picture(lines, icon.Box, *sprite, {.Paint = icon.Tint * color_});
  for (auto& stroke : text.Strokes()) bar(stroke);
}

}
