#include "pelto/effects/GlintraMaterialLayer.h"

#include "platform/frame/Engine.h"
#include "platform/motion/Animate.h"

namespace Pelto {

GlintraMaterialLayer::GlintraMaterialLayer(std::string_view effect) : GlintraMaterialLayer(effect, Options{}) {}

GlintraMaterialLayer::GlintraMaterialLayer(std::string_view effect, const Options& options)
    : GlintraMaterialLayer(std::vector{Layer{Material(effect)}}, options) {}

GlintraMaterialLayer::GlintraMaterialLayer(std::vector<Layer> layers, const Options& options)
    : Layers(std::move(layers)), How(options), Picture(options.Picture) {}

void GlintraMaterialLayer::Set(std::string_view property, MaterialValue value, int layer) {
  Layers[std::size_t(layer)].Look.Set(property, std::move(value));
  if (Working()) Stage::Redraw();
}

Motion GlintraMaterialLayer::Move(std::string_view property, float to, float seconds, int layer) {
  std::string name(property);
  return Animate(*this).Change([=](auto& self) { return self.Look(layer).Number(name); },
                               [=](auto& self, float now) { self.Set(name, now, layer); }, to, seconds);
}

void GlintraMaterialLayer::PreRenderUpdate() {
  Asked = true;
  Stage::Redraw();
}

bool GlintraMaterialLayer::IsDue() {
  if (std::exchange(Asked, false)) return true;
  switch (How.Mode) {
    case UpdateMode::OnMethodCall: return false;
    case UpdateMode::OnStart: return !Picture.RenderedSprite;
    case UpdateMode::FixedFramerate: return How.Fps > 0 && Engine::Current().Time.Time() >= TakenAt + 1 / How.Fps;
    case UpdateMode::UpdateSkipFrame: return ++CurrentFrame >= How.FrameSkip;
    case UpdateMode::OnLateUpdate: return true;
  }
  return false;
}

void GlintraMaterialLayer::Show(Drawing& drawing) {
  Matrix toPixels = drawing.ToPixels(Owner());
  if (!drawing.Sees(toPixels, How.Picture.AreaOf(Owner()))) return;

  if (IsDue())
    Render(drawing, toPixels);
  else if (How.Mode == UpdateMode::FixedFramerate || How.Mode == UpdateMode::UpdateSkipFrame)
    Stage::Redraw();  // what has changed meanwhile shows later

  if (!Picture.RenderedSprite) return drawing.Content(Owner());
  Matrix moved = toPixels == TakenFrom ? Matrix{} : toPixels * TakenFrom.Inverse();
  ShowLayers(drawing, moved, LayerOrder::Back);
  if (!How.HideContent) drawing.Content(Owner());
  ShowLayers(drawing, moved, LayerOrder::Front);
}

// In the very pixels in which the piece would show without any effect.
void GlintraMaterialLayer::Render(Drawing& drawing, const Matrix& toPixels) {
  Rect seen = Around(toPixels * How.Picture.AreaOf(Owner()));
  Taken = Rect::Between({std::floor(seen.X), std::floor(seen.Y)}, {std::ceil(seen.Max().X), std::ceil(seen.Max().Y)});
  TakenFrom = toPixels;
  TakenAt = Engine::Current().Time.Time();
  CurrentFrame = 0;
  if (!Taken.Empty()) Picture.Render(drawing.Pen, drawing.View, Taken, [&](Drawing& into) { into.Content(Owner()); });
}

void GlintraMaterialLayer::ShowLayers(Drawing& drawing, const Matrix& moved, LayerOrder order) const {
  for (auto& layer : Layers) {
    if (layer.Order != order) continue;
    auto look = drawing.Pen.With(layer.Look);
    drawing.Pen.Picture(moved, Taken, *Picture.RenderedSprite);
  }
}

Motion PlayEffect(Node& piece, std::string_view effect, std::string_view property, float to, float seconds) {
  auto& layer = piece.Add<GlintraMaterialLayer>(effect);
  return layer.Move(property, to, seconds).OnKill([&layer] { layer.Destroy(); });
}

}
