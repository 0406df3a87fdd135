/*
 * Keeps the enabled canvases, tells which of them are drawn on their own and in what order, and
 * fits root canvases to the camera's view. A fitted canvas is measured in design units, and the
 * scale of its place turns these into world units. InOrder also updates DrawnApart, by which
 * Drawing leaves such canvases out of its walk through the tree.
 */
#include "platform/scene/Canvas.h"

#include "platform/frame/Engine.h"
#include "platform/object/SetterLog.h"
#include "platform/scene/Camera.h"

namespace Platform {

namespace {

std::vector<Canvas*> On;

}

void Canvas::SetOrder(int order, SortingLayer layer) {
  SetterLog::Note(this);
  sortingOrder_ = order;
  layer_ = layer;
  Stage::Redraw();
}

void Canvas::OverrideSorting(bool lifted) {
  SetterLog::Note(this);
  overridesSorting_ = lifted;
  Stage::Redraw();
}

bool Canvas::IsRoot() const {
  auto* above = Owner().Parent();
  return !above || !above->FindAbove<Canvas>();
}

const Canvas& Canvas::RootCanvas() const {
  return IsRoot() ? *this : Owner().Parent()->FindAbove<Canvas>()->RootCanvas();
}

Rect Canvas::VisibleArea() {
  Vec2 screen = Engine::Current().ScreenSize;
  // A window of 1600 by 1000 gives a width of 750 and an X of 425. One of 600 by 1000 keeps its
  // full width and an X of 0.
  float width = std::min(screen.X, screen.Y * WidestShape);
  return {(screen.X - width) / 2, 0, width, screen.Y};
}

float Canvas::ScaleFactor() const {
  Vec2 scale = VisibleArea().Size() / Reference;
  return std::min(scale.X, scale.Y);
}

std::vector<Canvas*> Canvas::InOrder() {
  std::vector<Canvas*> sorted;
  for (auto* canvas : On) {
    canvas->Owner().DrawnApart = canvas->StandsAlone();
    if (canvas->StandsAlone()) sorted.push_back(canvas);
  }
  // Compares the layer first, then the order. Canvases equal in both stay in the order in which
  // they were enabled.
  std::ranges::stable_sort(sorted, {}, [](Canvas* c) { return std::pair(c->layer_, c->sortingOrder_); });
  return sorted;
}

void Canvas::FitAll() {
  for (auto* canvas : On)
    if (canvas->IsRoot()) canvas->Fit();
}

void Canvas::Enabled() {
  On.push_back(this);
  if (IsRoot()) Fit();
}

void Canvas::Disabled() {
  std::erase(On, this);
  Owner().DrawnApart = false;
}

void Canvas::Fit() {
  Vec2 screen = VisibleArea().Size();
  auto* camera = Camera::Main();
  float worldHeight = camera ? camera->Height : Camera::WorldHeight;

  // Anchors at a single point span nothing, so SetSize stores the full size.
  Place().SetAnchors({});
  Place().SetSize(screen / ScaleFactor());
  Place().SetPosition(camera ? camera->Place().Position() : Vec2{});
  Place().SetScale(worldHeight * ScaleFactor() / screen.Y);
}

}
