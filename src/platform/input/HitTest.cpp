#include "platform/input/HitTest.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"
#include "platform/ui/Visual.h"

namespace Platform {

namespace {

bool Catches(const Node& node, Vec2 world) {
  for (auto* part : node.Drawables()) {
    auto* visual = dynamic_cast<Visual*>(part);
    if (visual && visual->Working() && visual->CatchesPointer && visual->Hit(node.Place.FromWorld(world))) return true;
  }
  return false;
}

// Searches in reverse drawing order, so the topmost node is found first.
Node* Search(Node& node, Vec2 world, bool first) {
  if (!node.IsActive() || (node.DrawnApart && !first)) return nullptr;
  if (auto* group = node.Find<CanvasGroup>(); group && group->Working() && !group->BlocksPointer) return nullptr;
  if (auto* mask = node.Find<Mask>();
      mask && mask->Working() && !node.Place.Area().Contains(node.Place.FromWorld(world)))
    return nullptr;

  for (auto& child : std::views::reverse(node.Children()))
    if (auto* hit = Search(*child, world, false)) return hit;
  return Catches(node, world) ? &node : nullptr;
}

}

Node* TopmostAt(Vec2 pixel) {
  auto* camera = Camera::Main();
  Rect column = Canvas::VisibleArea();
  bool besideColumn = column.X > 0 && !column.Contains(pixel);
  if (!camera || besideColumn) return nullptr;

  Vec2 world = camera->ToWorld(pixel);
  auto& root = Engine::Current().Tree.Root();
  bool worldAsked = false;
  for (auto* canvas : std::views::reverse(Canvas::InOrder())) {
    bool below = canvas->Layer() == SortingLayer::Default && canvas->SortingOrder() <= 0;
    if (below && !std::exchange(worldAsked, true))
      if (auto* hit = Search(root, world, true)) return hit;
    if (auto* hit = Search(canvas->Owner(), world, true)) return hit;
  }
  return worldAsked ? nullptr : Search(root, world, true);
}

}
