/*
 * Turns calls on a Builder into nodes with layouts, boxes and controls. Child requests room from
 * the layout of its parent, while Filling and Pinned set their own place and step out of that
 * layout; the larger pieces are put together from these three. A returned Builder stands for the
 * node that takes further members, which may lie inside the node that was added: the content of a
 * scrolling window, or the face of a button. A child reads its parent's layout at the moment it is
 * added, so the layout has to be on a node before its members are.
 */
#include "pelto/ui/Builder.h"

#include "pelto/animation/Kinorator.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLayoutChanger.h"
#include "pelto/design/DsText.h"
#include "pelto/lists/RecyclableScrollRect.h"
#include "pelto/tabs/BaseTabBarController.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/layout/LayoutElement.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Icons.h"
#include "platform/ui/Mask.h"
#include "platform/ui/ScrollView.h"

namespace Pelto {

namespace {

// A node grows only along its parent's direction. In the other direction, the parent stretches it.
void RequestRoom(Node& node, const Room& room) {
  // The direction is read once, here. A node without a LinearLayout on its parent is treated like
  // a member of a row, so its Grow counts for the width.
  auto* parent = node.Parent()->Find<LinearLayout>();
  bool down = parent && parent->Direction == Axis::Vertical;
  LayoutElement::Options wants{.MinWidth = room.Width,
                               .MinHeight = room.Height,
                               .PreferredWidth = room.Width,
                               .PreferredHeight = room.Height,
                               .FlexibleWidth = down ? 0 : room.Grow,
                               .FlexibleHeight = down ? room.Grow : 0};
  // Nodes with equal Grow get equal sizes, whatever their content.
  if (room.Grow > 0 && down) wants.MinHeight = wants.PreferredHeight = std::max(room.Height, 0.0f);
  // Without this, a Width of -1 would leave the size of the content in force, and the free space
  // would be added on top of it. Raised to 0, two members with Grow 1 share a row 300 wide as 150
  // and 150, if there is no spacing or padding.
  if (room.Grow > 0 && !down) wants.MinWidth = wants.PreferredWidth = std::max(room.Width, 0.0f);
  node.Add<LayoutElement>(wants);
}

void ExcludeFromLayout(Node& node) {
  // Only a parent with a layout group would move the node, so elsewhere no element is needed.
  if (node.Parent()->Find<LayoutGroup>()) node.Add<LayoutElement>(LayoutElement::Options{.IgnoreLayout = true});
}

// Stretch acts across the direction only. Along it, the size comes from what each member requested
// in RequestRoom.
LinearLayout::Options OptionsOf(const Stack& stack, Axis direction) {
  bool down = direction == Axis::Vertical;
  return {.Spacing = stack.Spacing,
          .Padding = stack.Padding,
          .ChildAlignment = stack.Members,
          .ExpandWidth = down && stack.Stretch,
          .ExpandHeight = !down && stack.Stretch};
}

// In a column a text is aligned like the column's members; in a row it is left-aligned.
HorizontalAlignment AlignmentIn(const Node& parent) {
  auto* stack = parent.Find<LinearLayout>();
  if (!stack || stack->Direction == Axis::Horizontal) return HorizontalAlignment::Left;
  // The remainder relies on Align counting left, centre and right within each line, in the order
  // of HorizontalAlignment. The values 1, 4 and 7 all give 1, so the vertical part drops out.
  return HorizontalAlignment(int(stack->Get().ChildAlignment) % 3);
}

Builder WindowIn(Builder& ui, const Room& room) {
  auto window = ui.Child("Window", room);
  window.Add<Mask>();
  return window.Boxed("clear");  // a box makes the gaps between the members draggable as well
}

// The content is as wide as its window, or as high if it scrolls sideways. It starts at the top or left edge.
Builder ContentOf(Builder& window, Axis direction) {
  auto content = window.Child("Content");
  bool down = direction == Axis::Vertical;
  // For a column the anchors are (0, 1) and (1, 1), the whole top edge; for a row they are (0, 0)
  // and (0, 1), the whole left edge. The pivot lies on the same edge, so content that grows
  // extends away from it.
  content.Here.Place.SetAnchors({{0, down ? 1.0f : 0}, {down ? 1.0f : 0, 1}});
  content.Here.Place.SetPivot(down ? Vec2{0.5f, 1} : Vec2{0, 0.5f});
  return content;
}

// A LayoutController passes changes of the content on to the layout around the window.
class HeightOfContent : public Component, public LayoutItem, public LayoutController {
public:
  explicit HeightOfContent(Node& content) : content_(content) {}

  // The width is left out on purpose: a wide row should scroll, not widen its window. An empty
  // reference to the content requests nothing.
  Extent Wanted(Axis axis) const override {
    return axis == Axis::Vertical && content_ ? Layout::Wanted(*content_, axis) : Extent();
  }
  // The content gets its size from its own ContentFitter, so there is nothing to arrange.
  void Arrange(Axis) override {}

private:
  Ref<Node> content_;
};

Builder FaceOf(Builder button) {
  auto face = button.Filling("Face").Boxed("clear");
  face.Add<CanvasGroup>();
  return face;
}

// Splits the stack between two nodes: width, height and Grow go to the button, while spacing,
// padding and alignment go to the face. The control sits on the outer node and the face is
// returned, which is why Control searches upwards.
template <class Kind>
Builder MakePressable(Builder& ui, std::string_view preset, const Stack& stack, Axis direction) {
  auto button = ui.Child("Button", {stack.Width, stack.Height, stack.Grow});
  auto face = FaceOf(button);
  face.Add<LinearLayout>(direction, OptionsOf(stack, direction));
  button.Add<Kind>(preset);
  return face;
}

}

Builder Builder::Child(std::string name, const Room& room) {
  auto& node = Here.AddChild(std::move(name));
  // This size holds where no layout sets another. A side that wasn't given becomes 0, so a Height
  // of 98 alone gives 0 by 98.
  if (room.Width > 0 || room.Height > 0) node.Place.SetSize({std::max(room.Width, 0.0f), std::max(room.Height, 0.0f)});
  RequestRoom(node, room);
  return Builder(node);
}

Builder Builder::Filling(std::string name, float margin) {
  auto& node = Here.AddChild(std::move(name));
  node.Place.Fill(margin);
  ExcludeFromLayout(node);
  return Builder(node);
}

Builder Builder::Pinned(std::string name, Anchors anchors, Vec2 size, Vec2 at) {
  auto& node = Here.AddChild(std::move(name));
  node.Place.SetAnchors(anchors);
  node.Place.SetPivot(anchors.Min);  // `at` is measured from the same corner
  // A size delta is added to the distance between the anchors. `size` is therefore the full size
  // only if both anchors are the same point.
  node.Place.SetSizeDelta(size);
  node.Place.SetAnchoredPosition(at);
  ExcludeFromLayout(node);
  return Builder(node);
}

Builder Builder::Row(const Stack& stack) {
  auto row = Child("Row", {stack.Width, stack.Height, stack.Grow});
  // Added after Child, which has already requested this row's room from the parent. Members added
  // from now on find this layout and grow sideways.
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

Builder Builder::Scrolling(const Stack& stack) {
  auto window = WindowIn(*this, {stack.Width, stack.Height, stack.Grow});
  auto content = ContentOf(window, Axis::Vertical);
  content.Add<Platform::Column>(OptionsOf(stack, Axis::Vertical));
  // The width stays with the anchors, which tie it to the window. The height follows the members
  // and may exceed the window, which leaves something to scroll.
  content.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  window.Add<ScrollView>(content.Here, window.Here);
  return content;
}

Builder Builder::ScrollingRow(const Stack& stack) {
  auto window = WindowIn(*this, {stack.Width, stack.Height, stack.Grow});
  auto content = ContentOf(window, Axis::Horizontal);
  content.Add<Platform::Row>(OptionsOf(stack, Axis::Horizontal));
  content.Add<ContentFitter>(ContentFitter::Fit::Preferred, ContentFitter::Fit::Unchanged);
  // Stands in for a missing Height: the window's own request is then -1, and this one passes on
  // the height of the content.
  window.Add<HeightOfContent>(content.Here);
  auto& view = window.Add<ScrollView>(content.Here, window.Here);
  view.Horizontal = true;
  view.Vertical = false;
  return content;
}

RecyclableScrollRect& Builder::List(const Template<ICell>& cell, const CellLayout& layout, const Room& room) {
  auto window = WindowIn(*this, room);
  auto content = ContentOf(window, layout.Direction == DirectionType::Vertical ? Axis::Vertical : Axis::Horizontal);
  // The system that handles the cells sits on the content, the scroll rect on the window. The
  // caller gets the scroll rect and not a Builder, as the cells come from the template.
  auto& cells = content.Add<RecyclingSystem>(window.Here, cell, layout);
  return window.Add<RecyclableScrollRect>(cells, window.Here);
}

PlainTabBar& Builder::Tabs(const std::vector<TabDesign>& tabs) {
  auto column = Filling("Tabs");
  column.Add<Platform::Column>(Platform::Column::Options{.ExpandWidth = true});
  auto& bar = column.Add<PlainTabBar>();
  // The page is added before the bar and so stands above it. With Grow 1 it takes the height that
  // the bar's 98 leave.
  bar.TabPageParent = column.Child("Page", {.Grow = 1}).Here;

  auto row = column.Row({.Height = 98}).Boxed("bar");
  for (auto& [icon, title, page] : tabs) {
    auto& button = row.Tab(icon, title);
    auto& item = button.Owner().Add<BaseTabBarItemController>();
    item.TabButton = button;
    // Only the template is stored; no page is built here.
    item.TabPageControllerTemplate = page;
    bar.ItemControllers.emplace_back(item);
  }
  return bar;
}

Builder Builder::Sheet(int order) {
  auto sheet = Child("Canvas");
  sheet.Add<Canvas>(order);
  // The result is the page, not the canvas, so a chained Named renames the page.
  return sheet.Filling("Page").Boxed("paper");
}

Builder Builder::Named(std::string name) {
  Here.Name = std::move(name);
  return *this;
}

// An empty `fill` keeps the colour of the preset. The result stands for the same node, so a box
// can be added in the middle of a chain.
Builder Builder::Boxed(std::string_view solid, std::string_view fill) {
  auto& box = Here.Add<DsImageSolid>(solid);
  if (!fill.empty()) box.SetColor(fill);
  return *this;
}

Builder Builder::Panel(std::string_view solid, const Stack& stack) { return Column(stack).Boxed(solid); }

TextController& Builder::Text(std::string_view style, const Words& text, const Writing& how) {
  auto& label = Child("Label", {how.Width, how.Height, how.Grow}).Add<TextController>(style, text);
  if (!how.Color.empty()) label.SetColor(how.Color);
  // `Here` is the label's parent. A label in a row is thus left-aligned unless `how` says
  // otherwise.
  label.SetTextAlignmentOptions({how.Align.value_or(AlignmentIn(Here)), VerticalAlignment::Middle});
  return label;
}

// The label starts without text, and reading of tags is switched off before the player's text is
// set, so its tags don't take effect. SetText also makes the label ignore its key, so Started
// doesn't replace the name.
TextController& Builder::PlayerText(std::string_view style, std::string text, const Writing& how) {
  auto& label = Text(style, {}, how);
  auto plain = label.Style();
  plain.ReadTags = false;
  label.SetStyle(plain);
  label.SetText(std::move(text));
  return label;
}

DsText& Builder::Letter(std::string_view style, const Words& text) {
  auto letter = Filling("Letter");
  // Leaves 5% free at each side and 12% above and below: on a tile of 100 by 100 the letter has 90
  // by 76.
  letter.Here.Place.SetAnchors({{0.05f, 0.12f}, {0.95f, 0.88f}});
  auto& label = letter.Add<DsText>(style, text);
  label.SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::CapHeight});
  return label;
}

DsImage& Builder::Icon(std::string_view name, float size, std::string_view color) {
  auto& icon = Child("Icon", {.Width = size, .Height = size}).Add<DsImage>(name);
  if (!color.empty()) icon.SetColor(color);
  return icon;
}

ProgressBar& Builder::Progress(std::string_view color, float value, const Room& room) {
  auto track = Child("Progress", room).Boxed("track", std::string(color) + "-wash");
  // This has to be the first child, and it has to exist before SetValue, because ProgressBar
  // resizes whatever child comes first.
  track.Filling("Done").Boxed("track", color);
  auto& bar = track.Add<ProgressBar>();
  bar.SetValue(value);
  return bar;
}

Builder Builder::Pill(std::string_view icon, const Words& text) {
  auto pill = Row({.Height = 36, .Spacing = 7, .Padding = Margins::Of(14, 0), .Stretch = false}).Boxed("pill");
  if (!icon.empty()) pill.Icon(icon, 24);
  pill.Text("pill", text);
  return pill;
}

// The faces of buttons and toggles have a CanvasGroup already, which is then shared.
Kinorator& Builder::Animated(PerPreset<KinorationPresetSetup> setups) {
  if (!Here.Find<CanvasGroup>()) Here.Add<CanvasGroup>();  // most animations fade
  return Here.Add<Kinorator>(std::move(setups));
}

// Other growing members take their share too, so a gap on both sides of a member centres it.
void Builder::Gap() { Child("Gap", {.Grow = 1}); }

Builder Builder::Pressable(std::string_view preset, const Stack& stack, Axis direction) {
  return MakePressable<DsButton>(*this, preset, stack, direction);
}

Builder Builder::Switchable(std::string_view preset, const Stack& stack, Axis direction) {
  return MakePressable<DsToggle>(*this, preset, stack, direction);
}

DsButton& Builder::Button(std::string_view preset, const ButtonFace& face) {
  Stack middle{.Width = face.Width,
               .Height = face.Height,
               .Grow = face.Grow,
               .Spacing = 11,
               .Padding = Margins::Of(26, 0),
               .Stretch = false};
  auto row = Pressable(preset, middle, Axis::Horizontal);
  if (!face.Icon.empty()) row.Icon(face.Icon, 30);
  // The alignment is given because a text in a row would otherwise be left-aligned.
  if (!face.Text.empty()) row.Text("button", face.Text, {.Align = HorizontalAlignment::Center});
  if (!face.Badge.empty())
    row.Row({.Padding = Margins::Of(10, 3), .Stretch = false}).Boxed("badge").Text("tag", face.Badge);
  // `row` is the face, and the button is found on the node above it.
  return row.Control();
}

DsButton& Builder::Round(std::string_view icon) {
  auto face = Pressable("Round", {.Width = 49, .Height = 49, .Stretch = false});
  face.Icon(icon, 29);
  return face.Control();
}

DsButton& Builder::Tab(std::string_view icon, const Words& title) {
  auto tab = Pressable("Tab", {.Grow = 1, .Spacing = 2, .Stretch = false});
  // This box lies behind the icon only and is invisible until the tab is selected. The title stays
  // outside it.
  auto ground = tab.Row({.Padding = Margins::Of(20, 4), .Stretch = false}).Boxed("clear");
  auto& picture = ground.Icon(icon, 31);
  tab.Text("tag", title);

  auto filled = std::string(icon) + "-on";
  // "Normal" changes nothing, so it stands for the look built above. The other function refers to
  // the locals `ground` and `filled`, so Record has to call it before this method returns.
  tab.Add<DsLayoutChanger>().Record({
      {"Normal", [] {}},
      {"Selected",
       [&] {
         ground.Here.Find<DsImageSolid>()->SetSolidPreset("wash");
         // An icon without a filled variant keeps its picture. For "home" the variant would be
         // "home-on".
         if (Icons::Has(filled)) picture.SetSprite(filled);
       }},
  });
  return tab.Control();
}

DsToggle& Builder::Switch() {
  auto button = Child("Switch", {.Width = 53, .Height = 30});
  auto face = FaceOf(button);
  auto& knob = face.Pinned("Knob", Anchors::At(0, 0.5f), {24, 24}, {3, 0}).Boxed("knob").Here.Place;
  face.Add<DsLayoutChanger>().Record({
      {"Off", [] {}},
      {"On",
       [&] {
         // The pivot stays on the knob's left edge, where Pinned put it. Off, the knob covers 3 to
         // 27 of the 53; on, it starts at 53 - 27 = 26 and ends at 50, again 3 from the edge.
         knob.SetAnchors(Anchors::At(1, 0.5f));
         knob.SetAnchoredPosition({-27, 0});
       }},
  });
  return button.Add<DsToggle>("Switch");
}

}
