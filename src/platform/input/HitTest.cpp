/*
 * Finds the node that a pointer at a pixel would hit. FirstHit deals with pixels beside the game's
 * column, FirstHitInColumn turns the pixel into a world point and goes through the canvases from
 * front to back, and Search descends into one tree. With a goal, the search ends at that node
 * unless something in front of it is hit first, which is how CanReach learns whether the node is
 * covered.
 */
#include "platform/input/HitTest.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Backdrop.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"
#include "platform/ui/Visual.h"

namespace Platform {

namespace {

// A node at scale 0 can't be hit. Its matrix would map every point of the world to its pivot.
bool IsCollapsed(const Node& node) { return node.Place.ToWorld().Determinant() == 0; }

bool Catches(const Node& node, Vec2 world) {
  for (auto* part : node.Drawables()) {
    auto* visual = dynamic_cast<Visual*>(part);
    if (visual && visual->Working() && visual->CatchesPointer && visual->Hit(node.Place.FromWorld(world))) return true;
  }
  return false;
}

// Searches in reverse drawing order, so the topmost node is found first. `goal` counts as a hit wherever it lies.
Node* Search(Node& node, Vec2 world, bool first, const Node* goal) {
  // A node drawn apart is skipped inside its parent's tree and searched only where it is the
  // starting point, so it is found at its own place in the order.
  if (!node.IsActive() || (node.DrawnApart && !first) || IsCollapsed(node)) return nullptr;
  // Such a group lets the pointer through for its whole subtree, not just for itself.
  if (auto* group = node.Find<CanvasGroup>(); group && group->Working() && !group->BlocksPointer) return nullptr;
  if (auto* mask = node.Find<Mask>();
      mask && mask->Working() && !node.Place.Area().Contains(node.Place.FromWorld(world)))
    return nullptr;
  // Stands after the checks above, so a goal that is inactive or masked at this point is not hit.
  if (&node == goal) return &node;

  for (auto& child : std::views::reverse(node.Children()))
    if (auto* hit = Search(*child, world, false, goal)) return hit;
  return Catches(node, world) ? &node : nullptr;
}

Node* FirstHitInColumn(Vec2 pixel, const Node* goal) {
  auto* camera = Camera::Main();
  if (!camera) return nullptr;

  Vec2 world = camera->ToWorld(pixel);
  auto& root = Engine::Current().Tree.Root();
  bool worldAsked = false;
  for (auto* canvas : std::views::reverse(Canvas::InOrder())) {
    // The world is searched once, just before the first canvas that lies below it. Default
    // canvases with orders 5, 0 and -1 give the sequence 5, world, 0, -1.
    bool below = canvas->Layer() == SortingLayer::Default && canvas->SortingOrder() <= 0;
    if (below && !std::exchange(worldAsked, true))
      if (auto* hit = Search(root, world, true, goal)) return hit;
    if (auto* hit = Search(canvas->Owner(), world, true, goal)) return hit;
  }
  // No canvas lay below the world, so it comes last.
  return worldAsked ? nullptr : Search(root, world, true, goal);
}

// Beside the column of the game only a backdrop can be hit, if it lies on top at the column's edge.
Node* FirstHit(Vec2 pixel, const Node* goal) {
  Rect column = Canvas::VisibleArea();
  if (column.X == 0 || column.Contains(pixel)) return FirstHitInColumn(pixel, goal);

  // Asks one pixel inside the nearer edge: with a column from 100 to 500, a pixel at 30 is asked
  // at 101.
  auto* hit = FirstHitInColumn({std::clamp(pixel.X, column.X + 1, column.Max().X - 1), pixel.Y}, goal);
  return hit && IsBackdrop(*hit) ? hit : nullptr;
}

bool IsWithin(const Node* node, const Node& ancestor) {
  while (node && node != &ancestor) node = node->Parent();
  return node;
}

const Canvas* RootCanvasOf(const Node& node) {
  auto* canvas = node.FindAbove<Canvas>();
  return canvas ? &canvas->RootCanvas() : nullptr;
}

}

Node* TopmostAt(Vec2 pixel) { return FirstHit(pixel, nullptr); }

bool CanReach(const Node& node, Vec2 pixel) {
  // A hit on a descendant counts too, such as a child with its own canvas in front of the node.
  return CanvasGroup::CanInteract(node) && IsWithin(FirstHit(pixel, &node), node);
}

bool CanReach(const Node& node) {
  auto* camera = Camera::Main();
  if (!camera) return false;

  Rect area = node.Place.Area();
  // Tries nine points, the center first. A width of 200 is sampled at 100, 20 and 180 from the
  // left.
  for (float x : {0.5f, 0.1f, 0.9f})
    for (float y : {0.5f, 0.1f, 0.9f}) {
      Vec2 sample = node.Place.ToWorld() * Vec2{area.X + x * area.Width, area.Y + y * area.Height};
      if (camera->Sight().Contains(sample) && CanReach(node, camera->ToScreen(sample))) return true;
    }
  return false;
}

bool IsUnderOtherCanvas(const Node& node, Vec2 pixel) {
  auto* hit = FirstHit(pixel, &node);
  // A hit outside any canvas has a null root, which also differs from the canvas of the node.
  return hit && RootCanvasOf(*hit) != RootCanvasOf(node);
}

// Looks at the rectangle alone, whatever covers it.
bool Contains(const Node& node, Vec2 pixel) {
  auto* camera = Camera::Main();
  if (!camera || IsCollapsed(node)) return false;
  return node.Place.Area().Contains(node.Place.FromWorld(camera->ToWorld(pixel)));
}

}
