/*
 * Builds a scrolling page that shows the common controls in their different looks, one section
 * after another. The controls work by themselves: their handlers change labels and looks on the
 * page and call no service. Handlers hold references to components of the same page, so these must
 * exist as long as the handlers can be called. Where a label shows the state of a control, the
 * order of setting the value and subscribing matters.
 */
#include "drive/gallery/Gallery.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLayoutChanger.h"
#include "pelto/design/DsLayoutHelper.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/Slider.h"
#include "platform/ui/TextField.h"

namespace Drive {

namespace {

void Section(Builder& ui, const char* title) { ui.Text("heading", title, {.Align = HorizontalAlignment::Left}); }

void Buttons(Builder& ui) {
  Section(ui, "Buttons");
  ui.Button("Primary", {.Text = "Today's puzzle", .Icon = "play", .Badge = "+50 XP"});
  ui.Button("Hard", {.Text = "Hard", .Badge = "+80 XP"});
  ui.Button("Ghost", "Unlimited");
  auto pair = ui.Row({.Spacing = 17});
  pair.Button("Coin", {.Text = "60", .Icon = "coin-ringed", .Grow = 1});
  pair.Button("Danger", {.Text = "Give up", .Grow = 1});
  ui.Button("Primary", "Not now").SetInteractable(false);
}

// Builds one tile and returns the component that switches its looks, so that Answer can change
// several tiles together.
DsLayoutChanger& Tile(Builder& row, char letter) {
  auto tile = row.Child("Tile", {60, 60}).Boxed("tile");
  auto& box = *tile.Here.Find<DsImageSolid>();
  auto& text = tile.Letter("letter", std::string(1, letter));
  // Refers to the locals of Tile, as do the looks below, so Record has to run them before Tile
  // returns and can't keep them for later.
  auto paint = [&](const char* solid, const char* ink) {
    box.SetSolidPreset(solid);
    text.SetColor(ink);
  };
  auto& looks = tile.Add<DsLayoutChanger>();
  // "New" does nothing and so stands for the tile as it was built.
  looks.Record(
      {{"New", [] {}}, {"Right", [&] { paint("tile-right", "ok"); }}, {"Wrong", [&] { paint("tile-wrong", "bad"); }}});
  return looks;
}

void Answer(Builder& ui) {
  Section(ui, "Looks that change together");
  auto word = ui.Row({.Height = 64, .Spacing = 8, .Stretch = false});
  auto& answer = word.Add<DsLayoutHelper>();
  std::vector<DsLayoutChanger*> tiles;
  for (char letter : std::string("ANSWER")) tiles.push_back(&Tile(word, letter));

  auto choices = ui.Row({.Spacing = 13});
  for (auto* look : {"New", "Right", "Wrong"}) {
    // The reference is good for one pass of the loop, because adding the next preset may move the
    // list's elements.
    auto& changes = answer.PresetsList.emplace_back(look).Changes;
    // Each look gets one change per tile. With the six letters of ANSWER, one call of ChangeTo
    // turns six tiles.
    for (auto* tile : tiles) changes.emplace_back(*tile, look);
    // The look is copied, as the loop variable is gone by the time of a click. The helper is a
    // component of the row and is kept by reference.
    choices.Button("Ghost", {.Text = look, .Grow = 1}).OnClick.Subscribe([&answer, look] { answer.ChangeTo(look); });
  }
  answer.ChangeTo("Right");
}

void Follow(Builder& ui) {
  auto row = ui.Panel("card", {}).Row({.Height = 90, .Spacing = 14, .Padding = Margins::Of(18, 0), .Stretch = false});
  row.Icon("avatar-3", 52);
  auto& count = row.Text("strong", "", {.Grow = 1});
  auto& button = row.Button("Primary", {.Text = "Follow", .Height = 60});
  auto& text = *button.Face().FindBelow<DsText>();

  // Makes a function that sets a fixed text. It keeps just the pointer, which is enough for string
  // literals, as they last as long as the program.
  auto say = [](const char* words) { return [words](DsText& it) { it.SetText(words); }; };
  using enum SelectionState;
  // Each entry sets the button's colours along with two texts, its own label and the count beside
  // it, so the two can't disagree. The count is therefore created empty.
  button.SetTransitionConfigList(
      {{"Follow", {{Normal, "primary", "on-brand", "", {{text, say("Follow")}, {count, say("12 followers")}}}}},
       {"Unfollow", {{Normal, "ghost", "ink", "", {{text, say("Following")}, {count, say("You and 12 others")}}}}}});
  // With two entries, 1 minus the index changes 0 to 1 and 1 to 0. A third entry would need
  // another rule.
  button.OnClick.Subscribe([&button] { button.ChangeTo(1 - button.SelectedPresetIndex()); });
}

void Pictures(Builder& ui) {
  Section(ui, "Pictures");
  auto row = ui.Panel("card", {}).Row({.Height = 120, .Padding = Margins::Of(24, 0), .Stretch = false});
  // The first entry names the tuple and thereby fixes the type for the others.
  for (auto [ring, middle, ribbon] :
       {std::tuple("coin", "on-coin", "flame"), {"xp", "xp-wash", "hard"}, {"brand", "on-brand", "ok"}}) {
    row.Icon("rosette", 64).SetColor(ring, middle, ribbon);
    row.Gap();
  }
  auto& glowing = row.Icon("heart-on", 56, "bad");
  // A copy of the style, so the change has no effect until SetStyle hands it back.
  auto style = glowing.Style();
  // Leaves room around the picture, into which the outline can be drawn.
  style.ExtraSpace = {10, 10, 10, 10};
  glowing.SetStyle(style);
  Material outline("Outline");
  outline.Set("_OutlineColor", DsColorComponent("coin").GetColor());
  glowing.SetMaterial(outline);
}

void Texts(Builder& ui) {
  Section(ui, "Type");
  // The sample has accented, Cyrillic and Turkish letters, so a font that lacks some of them shows
  // it in each style.
  for (auto style : {"huge", "title", "heading", "strong", "body", "small", "tiny"})
    ui.Text(style, std::string(style) + " · Čaj, žluťoučký, Привет, İstanbul", {.Align = HorizontalAlignment::Left});
}

void Switches(Builder& ui) {
  Section(ui, "Switches");
  for (bool on : {true, false}) {
    auto row = ui.Panel("card", {}).Row({.Height = 66, .Padding = Margins::Of(18, 0), .Stretch = false});
    // The label gets its first text here, as the subscription comes after the toggle is set.
    auto& state = row.Text("strong", on ? "On" : "Off", {.Grow = 1});
    auto& toggle = row.Switch();
    toggle.Set(on);
    toggle.OnValueChanged.Subscribe([&state](bool now) { state.SetText(now ? "On" : "Off"); });
  }
}

void Inputs(Builder& ui) {
  Section(ui, "To be filled in");
  ui.Field("Your name").CharacterLimit = 20;
  auto row = ui.Row({.Height = 44, .Spacing = 18, .Stretch = false});
  row.Icon("sound-on", 30);
  auto& volume = row.Slide({.Grow = 1});
  auto& percent = row.Text("strong", "", {.Align = HorizontalAlignment::Right, .Width = 70});
  volume.OnValueChanged.Subscribe([&percent](float value) { percent.SetText(fmt::format("{:.0f} %", value * 100)); });
  // Set after subscribing, so that the handler fills the empty label, here with "60 %".
  volume.SetValue(0.6f);
}

}

void BuildControlsPage(Builder& ui) {
  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto page = ui.Scrolling({.Grow = 1, .Spacing = 16, .Padding = {.Left = 22, .Right = 22, .Top = 10, .Bottom = 30}});
  Buttons(page);
  Answer(page);
  Follow(page);
  Pictures(page);
  Switches(page);
  Inputs(page);
  Texts(page);
}

}
