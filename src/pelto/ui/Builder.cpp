#include "pelto/ui/Builder.h"

#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/layout/LayoutElement.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"

namespace Pelto {

namespace {

void Claim(Node& node, const Room& room) {
  if (room.Width < 0 && room.Height < 0 && room.Grow == 0) return;

  // A node grows along its parent's direction; across it, the parent stretches it.
  auto* parent = node.Parent()->Find<LinearLayout>();
  bool down = parent && parent->Direction == Axis::Vertical;
  LayoutElement::Options wants{
      .MinWidth = room.Width, .MinHeight = room.Height, .PreferredWidth = room.Width, .PreferredHeight = room.Height};
  if (room.Grow > 0) {
    (down ? wants.FlexibleHeight : wants.FlexibleWidth) = room.Grow;
    // Those that grow alike become alike, whatever stands in them.
    auto& least = down ? wants.PreferredHeight : wants.PreferredWidth;
    least = std::max(least, 0.0f);
  }
  node.Add<LayoutElement>(wants);
}

LinearLayout::Options OptionsOf(const Stack& stack, Axis direction) {
  bool down = direction == Axis::Vertical;
  return {.Spacing = stack.Spacing,
          .Padding = stack.Padding,
          .ChildAlignment = stack.Members,
          .ExpandWidth = down && stack.Stretch,
          .ExpandHeight = !down && stack.Stretch};
}

// Texts in a column start, stand in the middle or end as its members do; in a row they start.
HorizontalAlignment AlignmentIn(const Node& parent) {
  auto* stack = parent.Find<LinearLayout>();
  if (!stack || stack->Direction == Axis::Horizontal) return HorizontalAlignment::Left;
  return HorizontalAlignment(int(stack->Get().ChildAlignment) % 3);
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

Builder Builder::Sheet(int order) {
  auto sheet = Child("Canvas");
  sheet.Add<Canvas>(order);
  return sheet.Filling("Page").Boxed("paper");
}

Builder Builder::Named(std::string name) {
  Here.Name = std::move(name);
  return *this;
}

Builder Builder::Boxed(std::string_view solid) {
  Here.Add<DsImageSolid>(solid);
  return *this;
}

Builder Builder::Panel(std::string_view solid, const Stack& stack) { return Column(stack).Boxed(solid); }

DsText& Builder::Text(std::string_view style, std::string text, const Writing& how) {
  auto label = Child("Label", {how.Width, how.Height, how.Grow});
  auto& made = label.Add<DsText>(style, std::move(text));
  if (!how.Color.empty()) made.SetColor(how.Color);
  made.SetTextAlignmentOptions({how.Align.value_or(AlignmentIn(Here)), VerticalAlignment::Middle});
  return made;
}

DsImage& Builder::Icon(std::string_view name, float size, std::string_view color) {
  auto& icon = Child("Icon", {size, size}).Add<DsImage>(name);
  if (!color.empty()) icon.SetColor(color);
  return icon;
}

Builder Builder::Pressable(std::string_view preset, const Stack& stack, Axis direction) {
  auto button = Child("Button", {stack.Width, stack.Height, stack.Grow});
  button.Add<DsButton>(preset);
  auto face = button.Filling("Face").Boxed("clear");
  face.Add<CanvasGroup>();
  face.Add<LinearLayout>(direction, OptionsOf(stack, direction));
  return face;
}

DsButton& Builder::Button(std::string_view preset, const ButtonFace& face) {
  auto row = Pressable(preset,
                       {.Width = face.Width,
                        .Height = face.Height < 0 ? 71 : face.Height,
                        .Grow = face.Grow,
                        .Spacing = 11,
                        .Padding = Margins::Of(26, 0),
                        .Stretch = false},
                       Axis::Horizontal);
  if (!face.Icon.empty()) row.Icon(face.Icon, 30);
  if (!face.Text.empty()) row.Text("button", face.Text);
  if (!face.Badge.empty())
    row.Row({.Padding = Margins::Of(10, 3), .Stretch = false}).Boxed("badge").Text("tiny", face.Badge);
  return *row.Here.Parent()->Find<DsButton>();
}

DsButton& Builder::Button(std::string_view preset, std::string text) {
  return Button(preset, ButtonFace{.Text = std::move(text)});
}

DsButton& Builder::Round(std::string_view icon) {
  auto face = Pressable("Round", {.Width = 49, .Height = 49, .Stretch = false});
  face.Icon(icon, 29);
  return *face.Here.Parent()->Find<DsButton>();
}

Builder Builder::Pill(std::string_view icon, std::string text) {
  auto pill = Row({.Height = 36, .Spacing = 7, .Padding = Margins::Of(14, 0), .Stretch = false}).Boxed("pill");
  if (!icon.empty()) pill.Icon(icon, 24);
  pill.Text("pill", std::move(text));
  return pill;
}

void Builder::Gap() { Child("Gap", {.Grow = 1}); }

}
