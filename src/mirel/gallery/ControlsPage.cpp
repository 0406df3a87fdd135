/*
 * Fills one scrolling column with samples of buttons, switches and text styles. BuildControlsPage
 * makes the column and hands it to one function per section, so the order of those calls is the
 * order on the screen. The samples carry fixed values and are bound to no game state.
 */
#include "mirel/gallery/Gallery.h"
#include "pelto/design/DsButton.h"

namespace Mirel {

namespace {

void Section(Builder& ui, const char* title) { ui.Text("heading", title, {.Align = HorizontalAlignment::Left}); }

void Buttons(Builder& ui) {
  Section(ui, "Buttons");
  ui.Button("Primary", {.Text = "Today's puzzle", .Icon = "play", .Badge = "+50 XP"});
  ui.Button("Hard", {.Text = "Hard", .Badge = "+80 XP"});
  ui.Button("Ghost", "Unlimited");
  auto pair = ui.Row({.Spacing = 17});
  pair.Button("Coin", {.Text = "60", .Icon = "coin", .Grow = 1});
  pair.Button("Danger", {.Text = "Give up", .Grow = 1});
  ui.Button("Primary", "Not now").SetInteractable(false);
}

void Texts(Builder& ui) {
  Section(ui, "Type");
  for (auto style : {"huge", "title", "heading", "strong", "body", "small", "tiny"})
    ui.Text(style, std::string(style) + " · Čaj, žluťoučký, Привет, İstanbul", {.Align = HorizontalAlignment::Left});
}

void Switches(Builder& ui) {
  Section(ui, "Settings");
  for (auto [name, on] : {std::pair("Sound", true), {"Dark colours", false}}) {
    auto row = ui.Panel("card", {}).Row({.Height = 66, .Padding = Margins::Of(18, 0), .Stretch = false});
    // The name takes the spare width, which pushes the switch to the far end.
    row.Text("strong", name, {.Grow = 1});
    row.Switch().Set(on);
  }
}

}

void BuildControlsPage(Builder& ui) {
  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto page = ui.Scrolling({.Grow = 1, .Spacing = 16, .Padding = {22, 22, 10, 30}});
  Buttons(page);
  Switches(page);
  Texts(page);
}

}
