#pragma once
#include <functional>
#include <optional>

#include "pelto/Pelto.h"
#include "platform/draw/Surface.h"
#include "platform/layout/LayoutGroup.h"
#include "platform/scene/Drawing.h"

namespace Pelto {

struct RenderSettings {
  Platform::Margins Margins;  // room beyond the rectangle, for shadows and lips
  int ResolutionDiv = 1;      // divides the width and the height; 5 is fine for blurred pictures
  int Blur = 0;               // pixels
  int BlurIteration = 4;      // samples in each direction

  Rect AreaOf(const Node&) const;
  Vec2 SizeOf(Vec2 pixels) const;  // at least one pixel, at most what graphics cards allow
};

class GlintraSpriteRender {
public:
  explicit GlintraSpriteRender(const RenderSettings& settings) : How(settings) {}

  // Draws the part of the view that lies in `part`. `view` maps the world to pixels.
  void Render(Painter&, const Matrix& view, const Rect& part, const std::function<void(Drawing&)>& draw);

  const RenderSettings How;
  Sprite::Ref RenderedSprite;

private:
  std::optional<Surface> canvas_;
};

}
