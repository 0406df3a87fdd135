/*
 * Shows a tinted sprite and tells the layout its natural size. That size depends on the sprite
 * alone, so SetSprite reports to the layout, while a new style or fill needs only a redraw.
 */
#include "platform/ui/Image.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"

namespace Platform {

void Image::SetSprite(Sprite::Ref sprite) {
  if (sprite_ == sprite) return;
  sprite_ = std::move(sprite);
  Stage::Redraw();
  if (Working()) Layout::Changed(*this);
}

void Image::SetStyle(const PictureStyle& style) {
  style_ = style;
  Stage::Redraw();
}

void Image::SetFill(float amount) {
  if (style_.Amount == amount) return;
  style_.Amount = amount;
  Stage::Redraw();
}

Extent Image::Wanted(Axis axis) const {
  if (!sprite_) return {};
  // At 50 pixels per unit, a sprite 64 pixels wide wants 64 * 2 = 128.
  Vec2 size = sprite_->Size * (100 / sprite_->PixelsPerUnit);
  return {.Preferred = axis == Axis::Horizontal ? size.X : size.Y};
}

Rect Image::PictureArea() const {
  Rect area = Place().Area();
  // A sprite without a size must stop here, because the scale below divides by it.
  if (!PreserveAspect || style_.Type != PictureType::Simple || sprite_->Size.X <= 0 || sprite_->Size.Y <= 0)
    return area;

  // A sprite of 50 by 50 in an area of 200 by 100 gets a scale of 2. The 100 units left over
  // sideways are shared by the pivot: at 0.5, 50 go to each side.
  float scale = std::min(area.Width / sprite_->Size.X, area.Height / sprite_->Size.Y);
  Vec2 size = sprite_->Size * scale, low = area.Min() + (area.Size() - size) * Place().Pivot();
  return {low.X, low.Y, size.X, size.Y};
}

Rect Image::Ink() const {
  auto& space = style_.ExtraSpace;
  Rect area = Place().Area();
  return Rect::Between(area.Min() - Vec2{space.Left, space.Bottom}, area.Max() + Vec2{space.Right, space.Top});
}

void Image::DrawOn(Painter& painter, const Matrix& toPixels) {
  if (!sprite_) return;

  auto tinted = style_;
  for (auto& corner : tinted.Paint) corner = corner * color_;
  painter.Picture(toPixels, PictureArea(), *sprite_, tinted);
}

}
