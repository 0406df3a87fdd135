/*
 * Turns a sprite and its draw mode into one rectangle around the node's origin, which drawing, hit
 * tests and world bounds share.
 */
#include "platform/scene/SpriteRenderer.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"

namespace Platform {

void SpriteRenderer::SetSprite(Sprite::Ref sprite) {
  sprite_ = std::move(sprite);
  Stage::Redraw();
}

void SpriteRenderer::SetDrawMode(PictureType mode) {
  // Leaving Simple stores the size that the pixels gave, so the picture keeps its size. This comes
  // before the change of drawMode_, which DrawnSize() reads.
  if (mode != PictureType::Simple && drawMode_ == PictureType::Simple) drawnSize_ = DrawnSize();
  drawMode_ = mode;
  Stage::Redraw();
}

Vec2 SpriteRenderer::DrawnSize() const {
  if (drawMode_ != PictureType::Simple) return drawnSize_;
  return sprite_ ? sprite_->Size / sprite_->PixelsPerUnit : Vec2{};
}

void SpriteRenderer::SetDrawnSize(Vec2 size) {
  drawnSize_ = size;
  Stage::Redraw();
}

Rect SpriteRenderer::Ink() const {
  // A size of 2 by 4 with a pivot of (0.5, 0) gives low = (-1, 0).
  Vec2 size = DrawnSize(), low = sprite_ ? -(size * sprite_->Pivot) : Vec2{};
  return {low.X, low.Y, size.X, size.Y};
}

void SpriteRenderer::DrawOn(Painter& pen, const Matrix& toPixels) {
  if (sprite_)
    pen.Picture(toPixels, Ink(), *sprite_, {.Paint = color_, .Type = drawMode_, .Scale = 1 / sprite_->PixelsPerUnit});
}

}
