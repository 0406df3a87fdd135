#include "platform/ui/Box.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"

namespace Platform {

void Box::SetStyle(const BoxStyle& style) {
  Looks = style;
  Stage::Redraw();
}

void Box::DrawOn(Painter& pen, const Matrix& toPixels) {
  if (Paint == Color::White) return pen.Box(toPixels, Frame(), Looks);

  auto tinted = Looks;
  for (auto& corner : tinted.Fill) corner = corner * Paint;
  for (auto& corner : tinted.Border.Paint) corner = corner * Paint;
  for (auto* part : {&tinted.Lip.Paint, &tinted.Shadow.Paint, &tinted.InnerShadow.Paint}) *part = *part * Paint;
  pen.Box(toPixels, Frame(), tinted);
}

Rect Box::Ink() const {
  auto& shadow = Looks.Shadow;
  float reach = std::max(std::abs(shadow.Offset.X), std::abs(shadow.Offset.Y)) + shadow.Blur * 2;
  return Frame().Grown(std::max({reach, Looks.Lip.Height, Looks.Border.Width}) + 1);
}

}
