#include "platform/ui/Image.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"

namespace Platform {

void Image::SetSprite(Sprite::Ref sprite) {
  if (Picture == sprite) return;
  Picture = std::move(sprite);
  Stage::Redraw();
  if (Working()) Layout::Changed(*this);
}

void Image::SetStyle(const PictureStyle& style) {
  Looks = style;
  Stage::Redraw();
}

void Image::SetFill(float amount) {
  if (Looks.Amount == amount) return;
  Looks.Amount = amount;
  Stage::Redraw();
}

Extent Image::Wanted(Axis axis) const {
  if (!Picture) return {};
  Vec2 size = Picture->Size * (100 / Picture->PixelsPerUnit);
  return {-1, axis == Axis::Horizontal ? size.X : size.Y, -1};
}

Rect Image::PictureArea() const {
  Rect area = Place().Area();
  if (!PreserveAspect || Looks.Type != PictureType::Simple || Picture->Size.X <= 0 || Picture->Size.Y <= 0) return area;

  float scale = std::min(area.Width / Picture->Size.X, area.Height / Picture->Size.Y);
  Vec2 size = Picture->Size * scale, low = area.Min() + (area.Size() - size) * Place().Pivot();
  return {low.X, low.Y, size.X, size.Y};
}

Rect Image::Ink() const {
  auto& space = Looks.ExtraSpace;
  Rect area = Place().Area();
  return Rect::Between(area.Min() - Vec2{space.Left, space.Bottom}, area.Max() + Vec2{space.Right, space.Top});
}

void Image::DrawOn(Painter& pen, const Matrix& toPixels) {
  if (!Picture) return;

  auto tinted = Looks;
  for (auto& corner : tinted.Paint) corner = corner * Paint;
  pen.Picture(toPixels, PictureArea(), *Picture, tinted);
}

}
