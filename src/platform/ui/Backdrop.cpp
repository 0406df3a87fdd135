/*
 * Continues the fill of column-wide boxes into the space on both sides of the column. The walk
 * starts at each canvas and draws a node before its children, so that inner backdrops cover outer
 * ones.
 */
#include "platform/ui/Backdrop.h"

#include "platform/draw/Painter.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Box.h"
#include "platform/ui/CanvasGroup.h"

namespace Platform {

namespace {

bool CoversColumn(const Node& node) {
  // The extra pixel lets a box count that misses the column's edge by a rounding error.
  Rect pixels = Around(Camera::Main()->View() * node.Place.ToWorld() * node.Place.Area()).Grown(1);
  Rect column = Canvas::VisibleArea();
  return pixels.Contains(column.Min()) && pixels.Contains(column.Max());
}

void DrawBesideColumn(Painter& pen, const Box& box) {
  auto faded = pen.Fade(CanvasGroup::Above(box.Owner()));
  Rect column = Canvas::VisibleArea();
  // Both strips are as wide as the space on the left: a column from 300 to 900 gets strips from 0
  // to 300 and from 900 to 1200.
  for (float left : {0.0f, column.Max().X})
    pen.Box({}, {left, 0, column.X, column.Height}, {.Fill = box.Style().Fill[0] * box.Color()});
}

// Searches only nodes that cover the whole column, because only these can contain a backdrop.
void DrawBackdrops(Painter& pen, const Node& node) {
  if (IsBackdrop(node)) DrawBesideColumn(pen, *node.Find<Box>());
  for (auto& child : node.Children())
    if (child->IsActive() && !child->DrawnApart && CoversColumn(*child)) DrawBackdrops(pen, *child);
}

}

bool IsBackdrop(const Node& node) {
  auto* box = node.Find<Box>();
  return box && box->Working() && CoversColumn(node);
}

void DrawBackdropsBesideColumn(Painter& pen) {
  for (auto* canvas : Canvas::InOrder()) DrawBackdrops(pen, canvas->Owner());
}

}
