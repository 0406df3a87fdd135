/*
 * Walks the tree and draws its active nodes through the painter. Everything places the world
 * between the canvases under it and those over it. Tree opens the fades and clips of a node, has
 * its lens or Content draw it, and closes them again. Each opened scope remembers the window
 * before it, so the visible area and the painter's state are restored together, the last opened
 * first.
 */
#include "platform/scene/Drawing.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Backdrop.h"
#include "platform/ui/CanvasGroup.h"

namespace Platform {

Drawing::Drawing(Painter& pen, const Matrix& view, Vec2 pixels)
    : Pen(pen), View(view), window_{0, 0, pixels.X, pixels.Y} {}

void Drawing::Everything(Painter& pen) {
  auto* camera = Camera::Main();
  if (!camera) return;

  auto& engine = Engine::Current();
  Drawing drawing(pen, camera->View(), engine.ScreenSize);
  if (Rect column = Canvas::VisibleArea(); column.X > 0) {
    DrawBackdropsBesideColumn(pen);
    drawing.Clip({}, column, 0);
  }
  bool worldDrawn = false;
  // Draws the world at most once, just before the first canvas that lies over it. The call after
  // the loop covers the case that there is no such canvas.
  auto world = [&] {
    if (!std::exchange(worldDrawn, true)) drawing.Tree(engine.Tree.Root());
  };
  for (auto* canvas : Canvas::InOrder()) {
    if (canvas->Layer() != SortingLayer::Default || canvas->SortingOrder() > 0) world();
    auto* above = canvas->Owner().Parent();
    // Drawing starts at the canvas itself, so the fade of the groups above it has to be applied
    // here. It lasts until the end of this pass.
    auto faded = pen.Fade(above ? CanvasGroup::Above(*above) : 1);
    drawing.Tree(canvas->Owner());
  }
  world();
}

void Drawing::Fade(float alpha) {
  if (alpha < 1) open_.push_back({Pen.Fade(alpha), window_});
}

void Drawing::Clip(const Matrix& toPixels, const Rect& area, PerCorner<float> radius) {
  open_.push_back({Pen.Clip(toPixels, area, radius), window_});
  // Uses the bounds of the clipped area, so for a rotated one the window is larger than what is
  // visible. It serves to skip nodes, while the painter does the exact clipping.
  window_ = window_.Common(Around(toPixels * area));
}

void Drawing::Close(size_t before) {
  while (open_.size() > before) {
    window_ = open_.back().WindowBefore;
    open_.pop_back();
  }
}

void Drawing::Tree(const Node& node) {
  if (!node.IsActive() || node.Place.Scale() == Vec2{}) return;  // what is about to grow leaves no dot

  // Open may add several scopes or none, and Close takes back just those above this mark.
  size_t before = open_.size();
  for (auto* part : node.Drawables())
    if (part->Working()) part->Open(*this);
  if (!window_.Empty()) node.SeenThrough ? node.SeenThrough->Show(*this) : Content(node);
  Close(before);
}

void Drawing::Content(const Node& node) {
  for (auto* part : node.Drawables())
    if (part->Working()) part->Draw(*this);
  if (node.SortsPieces) return Pieces(node);
  for (auto& child : node.Children())
    if (!child->DrawnApart) Tree(*child);
}

void Drawing::Pieces(const Node& board) {
  struct Piece {
    Drawable* Part;
    float Alpha;
  };
  std::vector<Piece> pieces;
  auto collect = [&](this auto&& collect, const Node& node, float alpha) -> void {
    if (!node.IsActive()) return;
    // Pieces are drawn outside the tree's nesting, so their fades are multiplied on the way down:
    // 0.5 within 0.5 gives 0.25.
    if (auto* fade = node.Find<CanvasGroup>()) alpha *= fade->Alpha();
    for (auto* part : node.Drawables())
      if (part->Working()) pieces.push_back({part, alpha});
    for (auto& child : node.Children()) collect(*child, alpha);
  };
  for (auto& child : board.Children()) collect(*child, 1);

  // Pieces of equal Order stay in the order of the tree.
  std::ranges::stable_sort(pieces, {}, [](auto& piece) { return piece.Part->Order; });
  for (auto& [part, alpha] : pieces) {
    size_t before = open_.size();
    Fade(alpha);
    part->Draw(*this);
    Close(before);
  }
}

void Lens::Disabled() {
  Owner().SeenThrough = nullptr;
  // Does not stop at the first match, so the last working lens takes over. Without one, Tree falls
  // back to Content.
  for (auto* part : Owner().Drawables())
    if (auto* other = dynamic_cast<Lens*>(part); other && other->Working()) Owner().SeenThrough = other;
}

}
