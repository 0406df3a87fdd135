#include "pelto/ui/Builder.h"

#include "platform/layout/LayoutElement.h"

namespace Pelto {

namespace {

void Claim(Node& node, const Room& room) {
  if (room.Width < 0 && room.Height < 0 && room.Grow == 0) return;

  // A node grows along its parent's direction; across it, the parent stretches it.
  auto* parent = node.Parent()->Find<LinearLayout>();
  bool down = parent && parent->Direction == Axis::Vertical;
  float grow = room.Grow > 0 ? room.Grow : -1;
  node.Add<LayoutElement>(LayoutElement::Options{.MinWidth = room.Width,
                                                 .MinHeight = room.Height,
                                                 .PreferredWidth = room.Width,
                                                 .PreferredHeight = room.Height,
                                                 .FlexibleWidth = down ? -1 : grow,
                                                 .FlexibleHeight = down ? grow : -1});
}

LinearLayout::Options OptionsOf(const Stack& stack, Axis direction) {
  bool down = direction == Axis::Vertical;
  return {.Spacing = stack.Spacing,
          .Padding = stack.Padding,
          .ChildAlignment = stack.Members,
          .ExpandWidth = down && stack.Stretch,
          .ExpandHeight = !down && stack.Stretch};
}

}

Builder Builder::Child(std::string name, const Room& room) {
  auto& node = Here.AddChild(std::move(name));
  if (room.Width > 0 || room.Height > 0) node.Place.SetSize({std::max(room.Width, 0.0f), std::max(room.Height, 0.0f)});
  Claim(node, room);
  return Builder(node);
}

Builder Builder::Filling(std::string name, float margin) {
  auto& node = Here.AddChild(std::move(name));
  node.Place.Fill(margin);
  return Builder(node);
}

Builder Builder::Pinned(std::string name, Anchors anchors, Vec2 size, Vec2 at) {
  auto& node = Here.AddChild(std::move(name));
  node.Place.SetAnchors(anchors);
  node.Place.SetPivot(anchors.Min);  // so that `at` counts from the same corner
  node.Place.SetSizeDelta(size);
  node.Place.SetAnchoredPosition(at);
  return Builder(node);
}

Builder Builder::Row(const Stack& stack) {
  auto row = Child("Row", {stack.Width, stack.Height, stack.Grow});
  row.Add<Platform::Row>(OptionsOf(stack, Axis::Horizontal));
  return row;
}

Builder Builder::Column(const Stack& stack) {
  auto column = Child("Column", {stack.Width, stack.Height, stack.Grow});
  column.Add<Platform::Column>(OptionsOf(stack, Axis::Vertical));
  return column;
}

Builder Builder::Grid(const GridLayout::Options& options, const Room& room) {
  auto grid = Child("Grid", room);
  grid.Add<GridLayout>(options);
  return grid;
}

Builder Builder::Named(std::string name) {
  Here.Name = std::move(name);
  return *this;
}

}
