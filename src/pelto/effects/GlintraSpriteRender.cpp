/*
 * Draws a part of a view into an off-screen canvas and keeps the result as a sprite, blurred if
 * the settings ask for it.
 */
#include "pelto/effects/GlintraSpriteRender.h"

namespace Pelto {

namespace {

constexpr float LargestSide = 4096;

}

Rect RenderSettings::AreaOf(const Node& node) const {
  Rect area = node.Place.Area();
  return Rect::Between(area.Min() - Vec2{Margins.Left, Margins.Bottom}, area.Max() + Vec2{Margins.Right, Margins.Top});
}

Vec2 RenderSettings::SizeOf(Vec2 pixels) const {
  float part = float(std::max(ResolutionDiv, 1));
  // With ResolutionDiv 5, a side of 101 pixels becomes 20, and a side of 3 becomes 1 instead of 0.
  auto side = [&](float length) { return std::clamp(std::floor(std::round(length) / part), 1.0f, LargestSide); };
  return {side(pixels.X), side(pixels.Y)};
}

void GlintraSpriteRender::Render(Painter& pen, const Matrix& view, const Rect& part,
                                 const std::function<void(Drawing&)>& draw) {
  Vec2 size = How.SizeOf(part.Size()), zoom = size / part.Size();
  // A canvas of the right size is reused when the same part is drawn again.
  if (!canvas_ || size != Vec2{float(canvas_->Width()), float(canvas_->Height())}) {
    canvas_.emplace(int(size.X), int(size.Y));
    RenderedSprite = canvas_->AsSprite("Picture");
  }

  pen.Begin(*canvas_);
  // Moves the corner (X, Y) of `part` to the origin, then scales each axis to the canvas.
  Drawing drawing(pen, Matrix{zoom.X, 0, 0, zoom.Y, -part.X * zoom.X, -part.Y * zoom.Y} * view, size);
  draw(drawing);
  pen.End();
  if (How.Blur > 0)
    RenderedSprite = Sprite::FromPixels(canvas_->Read().Blurred(How.Blur, How.BlurIteration), "Blurred");
}

}
