/*
 * Takes pictures of node trees, either of a node in place or of a tree built just for the picture.
 * Both forms of RenderSprite wait a frame, bring the layout up to date and leave the drawing to
 * Take, which works in the pixel density of the node's canvas or of the main camera.
 */
#include "pelto/effects/UiToSprite.h"

#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

namespace {

float PixelsPerUnit(const Node& node) {
  if (auto* canvas = node.FindAbove<Canvas>()) return canvas->RootCanvas().ScaleFactor();
  auto* camera = Camera::Main();
  return camera ? camera->View().Stretch() : 1;
}

Sprite::Ref Take(const Node& node, const RenderSettings& settings) {
  float density = PixelsPerUnit(node);
  Rect area = settings.AreaOf(node),
       part{area.X * density, area.Y * density, area.Width * density, area.Height * density};
  if (part.Empty()) throw std::invalid_argument("There is nothing to take a picture of: " + node.Path());

  auto& pen = Engine::Current().Pen;
  // Without a painter the caller still gets a sprite, of one pixel.
  if (!pen) return Sprite::FromPixels(Pixels(1, 1), node.Name);
  GlintraSpriteRender render(settings);
  Matrix view = Matrix{density, 0, 0, density} * node.Place.ToWorld().Inverse();
  // `part` stays the same, so each round draws into the same canvas.
  do {
    render.Render(*pen, view, part, [&](Drawing& drawing) { drawing.Tree(node); });
  } while (pen->Unsettled());
  Stage::Redraw();  // the screen may need another frame as well

  auto sprite = *render.RenderedSprite;
  // A sprite 400 pixels wide for an area of 200 units gets 200 pixels per unit. A higher
  // ResolutionDiv lowers both numbers of pixels alike, and the natural size stays. The area
  // includes the margins.
  sprite.PixelsPerUnit = 100 * sprite.Size.X / area.Width;  // the sprite's natural size is the node's size
  return std::make_shared<Sprite>(std::move(sprite));
}

}

Task<Sprite::Ref> RenderSprite(Ref<Node> node, RenderSettings settings) {
  co_await NextFrame();  // the new components start first

  LayoutNow();
  co_return Take(*node, settings);
}

Task<Sprite::Ref> RenderSprite(Ref<Node> home, Vec2 size, std::function<void(Builder)> build, RenderSettings settings) {
  // Destroys the built tree on each way out: after the picture, on an exception, or when the
  // waiting task is dropped.
  struct Studio {
    Ref<Node> Area;
    ~Studio() {
      if (Area) Area->Destroy();
    }
  } studio;
  home->BuildBelow([&] {
    auto area = Builder(*home).Pinned("OverlayRenderScene", {}, size);
    area.Here.DrawnApart = true;
    // Set before `build` runs, so that the tree is also removed if `build` throws.
    studio.Area = area.Here;
    build(area);
  });
  co_await NextFrame();
  // The animations are completed before the layout, so that the layout and the picture use their
  // final state.
  Engine::Current().Motions.FinishBelow(*studio.Area);
  LayoutNow();
  co_return Take(*studio.Area, settings);
}

}
