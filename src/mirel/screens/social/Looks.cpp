/*
 * Holds the building blocks that give the social screens a common look. The functions add nodes
 * under the builder they get, and most return a builder so that the caller can add more.
 */
#include "mirel/screens/social/Looks.h"

#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsImage.h"

namespace Mirel::Social {

Builder PageColumn(Builder& ui, std::string name) {
  auto page = ui.Filling(std::move(name));
  page.Add<Column>(Column::Options{.Spacing = CardGap, .Padding = Margins::Of(ScreenMargin, 0), .ExpandWidth = true});
  return page;
}

Builder SmallButton(Builder& ui, std::string_view preset, std::string_view icon, const Words& text, float height) {
  Stack row{.Height = height, .Spacing = 7, .Padding = Margins::Of(16, 0), .Stretch = false};
  auto face = ui.Pressable(preset, row, Axis::Horizontal);
  if (!icon.empty()) face.Icon(icon, 23);
  if (!text.empty()) face.Text("pill", text);
  return face;
}

Builder AddHeading(Builder& column, const Words& text) {
  auto row = column.Row({.Padding = {.Left = 2, .Top = 6}, .Stretch = false});
  // The text grows to fill the row, which pushes members added later to the end.
  row.Text("strong", text, {.Grow = 1});
  return row;
}

void AddThreeFaces(Builder& ui, float size) {
  auto group = ui.Child("Faces", {size, size});
  // Sizes and offsets are shares of `size`, so the group scales as a whole. At 100, a face is 54
  // wide, and the first two overlap by 8 across the width.
  Vec2 face{size * 0.54f, size * 0.54f};
  group.Pinned("Face", Anchors::At(0, 1), face).Add<DsImage>("avatar-5");
  group.Pinned("Face", Anchors::At(1, 1), face, {0, -size * 0.05f}).Add<DsImage>("avatar-6");
  group.Pinned("Face", Anchors::At(0.45f, 0), face, {0, size * 0.06f}).Add<DsImage>("avatar-7");
}

Builder AddEmptyNote(Builder& ui, const Words& title, const Words& text) {
  auto note = ui.Column({.Spacing = 8, .Padding = {.Left = 24, .Right = 24, .Top = 70}, .Stretch = false});
  note.Named("Empty");
  auto faces = note.Row({.Spacing = 10, .Padding = {.Bottom = 12}, .Stretch = false});
  faces.Icon("avatar-4", 66);
  faces.Icon("avatar-1", 96);
  faces.Icon("avatar-8", 66);
  note.Text("heading", title);
  Dialogs::DialogMessage(note, text);
  return note;
}

Builder TallPanel(Builder& ui) {
  auto panel = ui.Child("Panel").Boxed("dialog", "paper");
  // The anchors span 82 percent of the parent's height, so a parent of 1000 gives a panel of 820.
  // Both horizontal anchors are at the middle, which makes the width a fixed 564.
  panel.Here.Place.SetAnchors({{0.5f, 0.09f}, {0.5f, 0.91f}});
  panel.Here.Place.SetSizeDelta({564, 0});
  return panel;
}

}
