/*
 * Draws a styled rectangle, tinted with the visual's colour, and tells how far its ink reaches.
 */
#include "platform/ui/Box.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"

namespace Platform {

void Box::SetStyle(const BoxStyle& style) {
  style_ = style;
  Stage::Redraw();
}

void Box::DrawOn(Painter& painter, const Matrix& toPixels) {
  // White would change nothing, so the style isn't copied.
  if (color_ == Color::White) return painter.Box(toPixels, Frame(), style_);

  auto tinted = style_;
  for (auto& corner : tinted.Fill) corner = corner * color_;
  for (auto& corner : tinted.Border.Paint) corner = corner * color_;
  for (auto* part : {&tinted.Lip.Paint, &tinted.Shadow.Paint, &tinted.InnerShadow.Paint}) *part = *part * color_;
  painter.Box(toPixels, Frame(), tinted);
}

Rect Box::Ink() const {
  auto& shadow = style_.Shadow;
  // An offset of 4 and a blur of 6 reach 4 + 12 = 16 units, so the frame grows by at least 17.
  float reach = std::max(std::abs(shadow.Offset.X), std::abs(shadow.Offset.Y)) + shadow.Blur * 2;
  return Frame().Grown(std::max({reach, style_.Lip.Height, style_.Border.Width}) + 1);
}

}
