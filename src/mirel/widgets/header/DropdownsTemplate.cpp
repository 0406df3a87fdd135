/*
 * Builds the panels of the header and hands their widgets to DropdownsController through Parts.
 * Panel makes the shared frame: a box of changing height, a mask, and content that keeps its
 * natural height. EntryFace makes a pressable row, which Link and Switch extend. The template puts
 * a hidden layer with the overlay at the back and the three panels in front of it.
 */
#include "mirel/widgets/controls/SlidingToggle.h"
#include "mirel/widgets/header/DropdownsController.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ButtonKey.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Mask.h"

namespace Mirel {

namespace {

// Used both as anchor and as pivot: 0 is the left edge, 1 the right one.
constexpr float Left = 0, Right = 1;

// Returns the column for the panel's contents. `end` is the side of the header at which the panel is.
Builder Panel(Builder& layer, DropdownsController::Dropdown& dropdown, std::string name, float end, Margins padding) {
  constexpr float Width = 380, Margin = 22;
  // The box starts with height 0 and the controller animates it. For Right, the anchor is at 1 and
  // the offset is -22, which leaves a margin of 22 inside the edge; for Left it is 0 and +22.
  auto box = layer.Pinned(std::move(name), Anchors::At(end, 0), {Width, 0}, {end == Left ? Margin : -Margin, 0});
  // The pivot is at the box's top edge, so the box grows downwards from the header.
  box.Boxed("card").Here.Place.SetPivot({end, 1});
  auto window = box.Filling("Window");
  // Cuts off the content that the box isn't yet tall enough to show.
  window.Add<Mask>();

  // Pinned to the top of the window, so the content stays in place while the box's lower edge
  // moves over it.
  auto content = window.Pinned("Content", Anchors::At(0.5f, 1), {Width, 0});
  content.Add<Column>(Column::Options{.Padding = padding, .ExpandWidth = true});
  // The content's height follows its entries, and OpenOverlay uses it as the target for the box.
  // Adding an entry therefore needs no new number.
  content.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  dropdown = {box.Here, content.Here};
  return content;
}

// The whole row reacts to a press, not just the icon or text. The text grows, which pushes
// whatever a caller adds afterwards to the far end.
Builder EntryFace(Builder& panel, std::string_view icon, TextKey text, const std::string& color = "ink") {
  Stack row{.Height = 64, .Spacing = 14, .Padding = Margins::Of(14, 0), .Stretch = false};
  auto face = panel.Pressable("Entry", row, Axis::Horizontal);
  face.Icon(icon, 28, color);
  face.Text("strong", text, {.Color = color, .Grow = 1});
  return face;
}

ButtonController& Link(Builder& panel, std::string name, std::string_view icon, TextKey text) {
  auto face = EntryFace(panel, icon, text);
  face.Icon("next", 22, "faint");
  return Clickable(std::move(name), face.Control());
}

SwitchRow Switch(Builder& panel, const std::string& name, std::string_view icon, TextKey text) {
  auto face = EntryFace(panel, icon, text);
  // The row is the button and the toggle only shows the state. The name "QuickDark" gives a toggle
  // called "QuickDarkSwitch".
  return {Clickable(name, face.Control()), SlidingToggle::Add(face, name + "Switch")};
}

void SettingsPanel(Builder& layer, DropdownsController& dropdowns) {
  auto& parts = dropdowns.Parts;
  auto panel = Panel(layer, parts.Dropdowns[int(DropdownType::Settings)], "SettingsDropdown", Right, Margins::All(9));
  parts.Audio = Switch(panel, "QuickSound", "sound-on", TextKey::settings_toggle_audio);
  parts.DarkMode = Switch(panel, "QuickDark", "moon", TextKey::settings_dark_theme);
  parts.HighContrast = Switch(panel, "QuickContrast", "contrast", TextKey::settings_high_contrast_theme);
  // The line lies in a column of its own, whose padding keeps it away from the entries.
  panel.Column({.Padding = Margins::Of(14, 5)}).Child("Separator", {.Height = 2}).Boxed("plain", "line");
  parts.ReportPuzzleButton = Link(panel, "ReportPuzzle", "report", TextKey::report_puzzle_title);
  parts.MoreSettingsButton = Link(panel, "MoreSettings", "gear", TextKey::dropdown_settings_more_settings);
}

// Texts and bar are empty until RefreshLevelDropDown fills them.
void LevelPanel(Builder& layer, DropdownsController& dropdowns) {
  auto& parts = dropdowns.Parts;
  auto panel = Panel(layer, parts.Dropdowns[int(DropdownType::Level)], "LevelDropdown", Left, Margins::Of(22, 18));
  auto lines = panel.Column({.Spacing = 11, .Members = Align::Left});
  auto top = lines.Row({.Height = 38, .Spacing = 9, .Stretch = false});
  top.Icon("star", 30);
  parts.LevelNumber = top.Text("heading", "", {.Grow = 1});
  parts.LevelPercent = top.Text("pill", "", {.Color = "xp"});
  parts.LevelBar = lines.Progress("xp", 0, {.Height = 16});
  parts.LevelGoal = lines.Text("small", "");
}

void LeavePanel(Builder& layer, DropdownsController& dropdowns) {
  auto& parts = dropdowns.Parts;
  auto panel = Panel(layer, parts.Dropdowns[int(DropdownType::GameplayLeave)], "LeaveDropdown", Left, Margins::All(9));
  // Neither row gets the "next" icon that Link adds, so both are built from EntryFace directly.
  parts.BackButton = Clickable("GoHome", EntryFace(panel, "home", TextKey::dropdown_back_home).Control());
  parts.GiveUpButton = Clickable("GiveUp", EntryFace(panel, "flag", TextKey::dropdown_back_give_up, "bad").Control());
}

}

const Template<DropdownsController> DropdownsTemplate = [](Builder& ui) -> DropdownsController& {
  auto all = ui.Filling("Dropdowns");
  // The controller sits above the layer, so it stays active while the layer is switched off.
  auto& dropdowns = all.Add<DropdownsController>();
  auto& parts = dropdowns.Parts;

  auto layer = all.Filling("Layer");
  layer.Add<Canvas>().OverrideSorting(true);  // in front of the rest of the screen, but behind dialogs
  layer.Here.SetActive(false);
  parts.Layer = layer.Here;

  // Has no size yet; CoverScreen sets it at each opening. It is made before the panels, so they
  // lie in front and get their own clicks.
  auto overlay = layer.Pinned("DropdownOverlay", {}, {}).Boxed("scrim");
  parts.Shade = overlay.Here.Find<DsImageSolid>();
  // Starts fully transparent, so the first opening fades in like later ones.
  parts.Shade->SetAlpha(0);
  parts.DropdownOverlay = overlay.Add<Button>();
  // Escape presses the overlay's button and so closes the panel just as a click outside does.
  overlay.Add<ButtonKey>(Key::Escape);

  SettingsPanel(layer, dropdowns);
  LevelPanel(layer, dropdowns);
  LeavePanel(layer, dropdowns);
  return dropdowns;
};

}
