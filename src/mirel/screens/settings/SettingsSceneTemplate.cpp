/*
 * Builds the settings page from top to bottom and stores in `Parts` what the scene needs later.
 * `Section` makes a titled card, and `Switch`, `Choice` and `Link` each put one kind of row into
 * it on top of the common `Entry`. The functions for the single sections only choose texts, icons
 * and names. No setting is read and no click is handled here: the scene does both in `DidLoad`,
 * once the tree exists.
 */
#include "mirel/screens/settings/SettingsSaveProgressController.h"
#include "mirel/screens/settings/SettingsScene.h"
#include "mirel/widgets/controls/CopyButtonVfx.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/SlidingToggle.h"
#include "mirel/widgets/missions/GroupCardController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Settings {

namespace {

// Returns the card inside the section and not the section itself, so the callers' rows land in the
// card while the title stays above it.
Builder Section(Builder& list, TextKey title) {
  auto section = list.Column({.Spacing = 7});
  section.Row({.Padding = Margins::Of(5, 0)}).Text("small", title, {.Grow = 1});
  return section.Panel("card-press", {.Padding = Margins::All(4)});
}

// Returns the node for the row's contents.
Builder Entry(Builder& card, std::string_view icon, TextKey text) {
  // Has to be read before the new row is added, because after that the card is no longer empty.
  bool isFirst = card.Here.Children().empty();
  Stack row{.Height = 61, .Spacing = 14, .Padding = Margins::Of(14, 0), .Stretch = false};
  auto face = card.Pressable("Entry", row, Axis::Horizontal);
  // The line starts where the text does: 14 of padding, 29 for the icon and 14 of spacing make 57.
  // With the padding of 14 on the right, 71 is taken off the width, so in a row of 400 the line is
  // 329 wide and ends at 386. A new padding, spacing or icon size needs new numbers here.
  if (!isFirst) face.Pinned("Line", {{0, 1}, {1, 1}}, {-71, 2}, {57, 1}).Boxed("plain", "line");
  face.Icon(icon, 29, "brand");
  face.Text("strong", text, {.Grow = 1});
  return face;
}

// One name gives two: "Sound" becomes "SoundRow" for the whole row and "SoundToggle" for the
// switch in it.
SwitchRow Switch(Builder& card, const std::string& name, std::string_view icon, TextKey text) {
  auto face = Entry(card, icon, text);
  return {Clickable(name + "Row", face.Control()), SlidingToggle::Add(face, name + "Toggle")};
}

SettingsScene::ValueRow Choice(Builder& card, const std::string& name, std::string_view icon, TextKey text) {
  auto face = Entry(card, icon, text);
  // Starts empty and is filled by `RefreshCountryAndLanguageValues`. It grows by 2 and the label
  // by 1, so the value gets the larger part of the spare width.
  auto& value = face.Text("body", "", {.Align = HorizontalAlignment::Right, .Grow = 2});
  value.Owner().Name = name + "Value";
  face.Icon("next", 23, "faint");
  return {Clickable(name + "Row", face.Control()), value};
}

// Tells the player by the icon at the end of a row whether it opens a dialog or leads out of the
// page.
enum class Leads { ToDialog, Outside };

// `where` selects only the icon. What a click does is set in `SetupButtons`, so a row whose target
// changes has to be changed in both places.
ButtonController& Link(Builder& card, std::string name, std::string_view icon, TextKey text, Leads where) {
  auto face = Entry(card, icon, text);
  face.Icon(where == Leads::Outside ? "open" : "next", 23, "faint");
  return Clickable(std::move(name), face.Control());
}

void TitleBar(Builder& page, SettingsScene& scene) {
  auto bar = page.Row({.Height = 87, .Stretch = false});
  bar.Text("heading", TextKey::settings_title, {.Align = HorizontalAlignment::Center, .Grow = 1});
  // The button is pinned to the left edge and isn't a member of the row, so it takes no width from
  // the title, which stays centered on the whole bar.
  auto corner = bar.Pinned("Corner", Anchors::At(0, 0.5f), {49, 49}, {22, 0});
  scene.Parts.BackButton = Clickable("Back", corner.Round("back"));
}

// The rows appear in the order of these calls. All five are built in any case, and `SetupSwitches`
// hides those that don't apply.
void General(Builder& list, SettingsScene& scene) {
  auto card = Section(list, TextKey::settings_session_general);
  scene.Parts.Audio = Switch(card, "Sound", "sound-on", TextKey::settings_toggle_audio);
  scene.Parts.Reminders = Switch(card, "Reminders", "bell", TextKey::settings_notifications);
  scene.Parts.DarkMode = Switch(card, "Dark", "moon", TextKey::settings_dark_theme);
  scene.Parts.HighContrast = Switch(card, "Contrast", "contrast", TextKey::settings_high_contrast_theme);
  scene.Parts.Banner = Switch(card, "Banner", "retry", TextKey::settings_toggle_puzzle_banner);
}

void LanguageAndCountry(Builder& list, SettingsScene& scene) {
  auto card = Section(list, TextKey::settings_session_locale);
  scene.Parts.Language = Choice(card, "Language", "language", TextKey::language_selection_title);
  scene.Parts.Country = Choice(card, "Country", "globe", TextKey::country_selection_title);
}

void Help(Builder& list, SettingsScene& scene) {
  auto& parts = scene.Parts;
  auto card = Section(list, TextKey::settings_session_contact);
  parts.EmailUsButton = Link(card, "EmailUs", "mail", TextKey::settings_button_email_us, Leads::Outside);
  parts.FaqButton = Link(card, "Faq", "question", TextKey::settings_button_faq, Leads::Outside);
  parts.ManageDataButton = Link(card, "ManageData", "data", TextKey::settings_button_manage_data, Leads::ToDialog);
  parts.PrivacyButton = Link(card, "Privacy", "shield", TextKey::settings_button_privacy, Leads::Outside);
  parts.TermsOfUseButton = Link(card, "Terms", "document", TextKey::settings_button_tos, Leads::Outside);
}

void VersionAndId(Builder& list, SettingsScene& scene) {
  auto& parts = scene.Parts;
  auto foot = list.Row({.Spacing = 12, .Padding = {.Left = 5}, .Stretch = false});
  auto lines = foot.Column({.Grow = 1, .Spacing = 2, .Members = Align::Left});
  auto version = lines.Row({.Spacing = 6});
  version.Text("small", TextKey::app_name, {.Color = "ink"});
  // This text and the id below stay empty until `DidLoad` sets them.
  parts.VersionText = version.Text("small", "", {.Grow = 1});
  parts.PlayerIdText = lines.Text("small", "");
  parts.PlayerIdText->Owner().Name = "PlayerId";

  auto face = foot.Pressable("Ghost", {.Width = 56, .Height = 52, .Stretch = false});
  // The effect sits on the icon's node, apart from the button, so the scene needs a reference to
  // each.
  parts.CopyVfx = face.Icon("copy", 26).Owner().Add<CopyButtonVfx>();
  parts.CopyIdButton = Clickable("CopyId", face.Control());
}

}

const Template<SettingsScene> SettingsSceneTemplate = [](Builder& ui) -> SettingsScene& {
  auto page = ui.Filling("SettingsPage");
  // The scene has to exist before the functions below run, because they store their elements in
  // its `Parts`.
  auto& scene = page.Add<SettingsScene>();
  scene.Parts.Vfx = page.Add<EntryLeaveVfx>();
  page.Add<Column>(Column::Options{.ExpandWidth = true});
  TitleBar(page, scene);

  // Takes the height that the title bar leaves free, since it's the one that grows in the page's
  // column.
  auto list = page.Scrolling({.Grow = 1, .Spacing = 20, .Padding = {.Left = 22, .Right = 22, .Bottom = 30}});
  // `list` is the node for the contents, and the view that scrolls it lies further up in the tree.
  // The pointer is used without a check, which relies on `Scrolling` having created that view.
  scene.Parts.List = *list.Here.FindAbove<ScrollView>();
  General(list, scene);
  LanguageAndCountry(list, scene);
  Help(list, scene);
  // This is the place for an account that is already saved. Otherwise the first `Show` moves the
  // section to the top of the list.
  scene.Parts.SaveProgress = list.Add(SettingsSaveProgressTemplate);
  scene.Parts.GroupCard = list.Add(Missions::GroupCardTemplate);
  VersionAndId(list, scene);
  // Belongs to the page and not to the list, so it keeps its place when the list scrolls.
  scene.Parts.Toast = FeedbackController::Add(page, Anchors::At(0.5f, 0), {0, 60});
  return scene;
};

}
