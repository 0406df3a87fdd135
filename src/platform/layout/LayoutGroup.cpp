/*
 * The common part of rows, columns and grids: it picks the members, notes the size they were
 * arranged for and asks for a new layout when that size changes. Subclasses compute distances from
 * the left or top edge, and Put and Move turn these into anchors and positions.
 */
#include "platform/layout/LayoutGroup.h"

#include "platform/object/Node.h"
#include "platform/object/Stage.h"

namespace Platform {

Extent LayoutGroup::Wanted(Axis axis) const { return Measure(axis); }

void LayoutGroup::Arrange(Axis axis) {
  PlaceChildren(axis);
  arrangedSize_ = Place().Size();
}

bool LayoutGroup::SizeDiffers() const { return arrangedSize_ != Place().Size(); }

void LayoutGroup::PlaceChanged() {
  if (SizeDiffers()) Changed();
}

void LayoutGroup::Changed() {
  if (Working()) Layout::Changed(*this);
}

std::vector<Node*> LayoutGroup::Members() const {
  std::vector<Node*> members;
  for (auto& child : Owner().Children())
    if (Layout::Takes(*child)) members.push_back(child.get());
  return members;
}

float LayoutGroup::Length(Axis axis) const {
  Vec2 size = Place().Size();
  return axis == Axis::Horizontal ? size.X : size.Y;
}

// Sets the length along one axis and keeps the other, then leaves the position to Move.
void LayoutGroup::Put(Node& node, Axis axis, float from, float length, float scale) {
  auto& place = node.Place;
  Vec2 size = place.Size();
  (axis == Axis::Horizontal ? size.X : size.Y) = length;

  Anchors anchors = place.Anchors();
  if (axis == Axis::Horizontal)
    anchors.Min.X = anchors.Max.X = 0;
  else
    anchors.Min.Y = anchors.Max.Y = 1;
  place.SetAnchors(anchors);
  place.SetSize(size);
  Move(node, axis, from, scale);
}

void LayoutGroup::Move(Node& node, Axis axis, float from, float scale) {
  auto& place = node.Place;
  Anchors anchors = place.Anchors();
  Vec2 size = place.Size(), at = place.AnchoredPosition();

  if (axis == Axis::Horizontal) {
    anchors.Min.X = anchors.Max.X = 0;
    // The position is that of the pivot: from 10 with width 100, pivot 0.5 and scale 1 gives 60.
    at.X = from + size.X * place.Pivot().X * scale;
  } else {
    anchors.Min.Y = anchors.Max.Y = 1;
    // Y grows upwards, so distances from the top become negative.
    at.Y = -from - size.Y * (1 - place.Pivot().Y) * scale;
  }
  place.SetAnchors(anchors);
  place.SetSize(size);
  place.SetAnchoredPosition(at);
}

float Share(Align align, Axis axis) {
  // Relies on the order of Align, three to a line: Right is 5, which gives 1 horizontally and 0.5
  // vertically.
  int step = axis == Axis::Horizontal ? int(align) % 3 : int(align) / 3;
  return float(step) / 2;
}

}
