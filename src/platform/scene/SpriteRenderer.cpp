#include "platform/scene/SpriteRenderer.h"

#include "platform/draw/Painter.h"
#include "platform/object/Stage.h"

namespace Platform {

void SpriteRenderer::SetSprite(Sprite::Ref sprite) {
  Picture = std::move(sprite);
  Stage::Redraw();
}

void SpriteRenderer::SetDrawMode(PictureType mode) {
  if (mode != PictureType::Simple && Mode == PictureType::Simple) Stretched = DrawnSize();
  Mode = mode;
  Stage::Redraw();
}

Vec2 SpriteRenderer::DrawnSize() const {
  if (Mode != PictureType::Simple) return Stretched;
  return Picture ? Picture->Size / Picture->PixelsPerUnit : Vec2{};
}

void SpriteRenderer::SetDrawnSize(Vec2 size) {
  Stretched = size;
  Stage::Redraw();
}

Rect SpriteRenderer::Ink() const {
  Vec2 size = DrawnSize(), low = Picture ? -(size * Picture->Pivot) : Vec2{};
  return {low.X, low.Y, size.X, size.Y};
}

void SpriteRenderer::DrawOn(Painter& pen, const Matrix& toPixels) {
  if (Picture)
    pen.Picture(toPixels, Ink(), *Picture, {.Paint = color_, .Type = Mode, .Scale = 1 / Picture->PixelsPerUnit});
}

}
