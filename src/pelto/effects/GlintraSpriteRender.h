#pragma once
#include <functional>
#include <optional>

#include "pelto/Pelto.h"
#include "platform/draw/Surface.h"
#include "platform/layout/LayoutGroup.h"
#include "platform/scene/Drawing.h"

namespace Pelto {

// How a picture of a piece of the screen is taken.
struct RenderSettings {
  Platform::Margins Margins;  // what it shows beyond the rectangle: shadows, lips
  int ResolutionDiv = 1;      // a fifth of the pixels each way will do for what is blurred
  int Blur = 0;               // pixels
  int BlurIteration = 4;      // samples each way

  Rect AreaOf(const Node&) const;
  Vec2 SizeOf(Vec2 pixels) const;  // never without a pixel, never larger than graphics cards take
};

// Draws into a picture of its own, again and again if need be.
class GlintraSpriteRender {
public:
  explicit GlintraSpriteRender(const RenderSettings& settings) : How(settings) {}

  // The picture shows a part of what the view shows; the view leads from the world to pixels.
  void Render(Painter&, const Matrix& view, const Rect& part, const std::function<void(Drawing&)>& draw);

  const RenderSettings How;
  Sprite::Ref RenderedSprite;

private:
  std::optional<Surface> canvas_;
};

}
