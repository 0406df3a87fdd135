/*
 * Draws a node's content into a picture and shows that picture through the material of each layer,
 * behind or in front of the content. Show drives it all: IsDue decides whether Render takes a new
 * picture, and ShowLayers then draws the latest one. Set changes only a material, so an effect can
 * be animated without a new picture being due. Between renewals, the old picture is moved along
 * with the node.
 */
#include "pelto/effects/GlintraMaterialLayer.h"

#include "platform/frame/Engine.h"
#include "platform/motion/Animate.h"

namespace Pelto {

GlintraMaterialLayer::GlintraMaterialLayer(std::string_view effect) : GlintraMaterialLayer(effect, Options{}) {}

GlintraMaterialLayer::GlintraMaterialLayer(std::string_view effect, const Options& options)
    : GlintraMaterialLayer(std::vector{Layer{Material(effect)}}, options) {}

GlintraMaterialLayer::GlintraMaterialLayer(std::vector<Layer> layers, const Options& options)
    : layers_(std::move(layers)), options_(options), render_(options.Picture) {}

void GlintraMaterialLayer::Set(std::string_view property, MaterialValue value, int layer) {
  // The index isn't checked; it must belong to one of the layers given to the constructor.
  layers_[std::size_t(layer)].Look.Set(property, std::move(value));
  if (Working()) Stage::Redraw();
}

Motion GlintraMaterialLayer::Move(std::string_view property, float to, float seconds, int layer) {
  // The motion's functions run later, when the text behind `property` may be gone, so they capture
  // a copy of the name.
  std::string name(property);
  return Animate(*this).Change([=](auto& self) { return self.Look(layer).Number(name); },
                               [=](auto& self, float now) { self.Set(name, now, layer); }, to, seconds);
}

void GlintraMaterialLayer::PreRenderUpdate() {
  // Works in every mode, but the picture is taken only at the next Show that finds the node in
  // view.
  renderRequested_ = true;
  Stage::Redraw();
}

bool GlintraMaterialLayer::IsDue() {
  // Taking the request also clears it, so one request causes one picture, however many were made
  // before it.
  if (std::exchange(renderRequested_, false)) return true;
  switch (options_.Mode) {
    case UpdateMode::OnMethodCall: return false;
    // Due only until the first picture exists.
    case UpdateMode::OnStart: return !render_.RenderedSprite;
    case UpdateMode::FixedFramerate:
      // At 30 frames per second, a picture taken at 2.0 s is due again from about 2.033 s. Zero or
      // a negative rate is never due, and the check comes first to avoid the division.
      return options_.Fps > 0 && Engine::Current().Time.Time() >= takenAt_ + 1 / options_.Fps;
    // Counts calls of Show since the last picture, as Render resets the counter. With 3, every
    // third call is due; with 1, each call is.
    case UpdateMode::UpdateSkipFrame: return ++currentFrame_ >= options_.FrameSkip;
    case UpdateMode::OnLateUpdate: return true;
  }
  return false;
}

void GlintraMaterialLayer::Show(Drawing& drawing) {
  Matrix toPixels = drawing.ToPixels(Owner());
  // Leaves before IsDue, so that a node out of view neither uses up a request nor counts frames.
  if (!drawing.Sees(toPixels, options_.Picture.AreaOf(Owner()))) return;

  if (IsDue())
    Render(drawing, toPixels);
  else if (options_.Mode == UpdateMode::FixedFramerate || options_.Mode == UpdateMode::UpdateSkipFrame)
    Stage::Redraw();  // a change that isn't in the picture yet must be drawn later

  // Without a picture, as in OnMethodCall mode before the first request, the plain content is
  // shown, even if HideContent is set.
  if (!render_.RenderedSprite) return drawing.Content(Owner());
  // Undoes the place at which the picture was taken and applies the present one. If the node has
  // since moved 10 pixels to the right, this is a shift by 10 pixels.
  Matrix moved = toPixels == takenFrom_ ? Matrix{} : toPixels * takenFrom_.Inverse();
  ShowLayers(drawing, moved, LayerOrder::Back);
  if (!options_.HideContent) drawing.Content(Owner());
  ShowLayers(drawing, moved, LayerOrder::Front);
}

// Draws the node into the picture, with the same pixels that it has on the screen without an effect.
void GlintraMaterialLayer::Render(Drawing& drawing, const Matrix& toPixels) {
  Rect seen = Around(toPixels * options_.Picture.AreaOf(Owner()));
  // Rounds outwards to whole pixels, so that no edge is cut off: a span from 10.3 to 20.6 becomes
  // 10 to 21.
  taken_ = Rect::Between({std::floor(seen.X), std::floor(seen.Y)}, {std::ceil(seen.Max().X), std::ceil(seen.Max().Y)});
  // Place, time and frame count are recorded together with the picture. Show and IsDue rely on
  // them to describe the latest one.
  takenFrom_ = toPixels;
  takenAt_ = Engine::Current().Time.Time();
  currentFrame_ = 0;
  if (!taken_.Empty()) render_.Render(drawing.Pen, drawing.View, taken_, [&](Drawing& into) { into.Content(Owner()); });
}

void GlintraMaterialLayer::ShowLayers(Drawing& drawing, const Matrix& moved, LayerOrder order) const {
  for (auto& layer : layers_) {
    if (layer.Order != order) continue;
    auto look = drawing.Pen.With(layer.Look);
    drawing.Pen.Picture(moved, taken_, *render_.RenderedSprite);
  }
}

Motion PlayEffect(Node& piece, std::string_view effect, std::string_view property, float to, float seconds) {
  auto& layer = piece.Add<GlintraMaterialLayer>(effect);
  // The layer is tied to the motion and destroyed when that is killed. The reference is captured,
  // so the layer must not be removed earlier by other means.
  return layer.Move(property, to, seconds).OnKill([&layer] { layer.Destroy(); });
}

}
