/*
 * Builds the node tree of the launch scene and hands the scene the parts that it changes later.
 * From top to bottom these are the logo, the progress bar and two small lines of text, which start
 * out empty.
 */
#include "mirel/launch/LaunchScene.h"

namespace Mirel::Launch {

namespace {

// The name of the game, as if it had just been typed.
void Logo(Builder& ui) {
  auto row = ui.Row({.Height = 92, .Spacing = 8, .Stretch = false});
  row.Child("M", {84, 84}).Boxed("day-chosen").Letter("letter", "M").SetColor(DsColorComponent("on-brand"));
  for (auto letter : {"I", "R", "E", "L"}) row.Child(letter, {84, 84}).Boxed("key").Letter("letter", letter);
}

ProgressBarView& Progress(Builder& ui) {
  auto column = ui.Column({.Spacing = 12});
  auto& view = column.Add<ProgressBarView>();
  // The view sits on the column and refers to the bar and the text inside it, so both must be set
  // before it is used.
  view.Bar = column.Progress("brand", 0, {260, 14});
  view.Text = column.Text("small", "");
  return view;
}

}

const Template<LaunchScene> LaunchSceneTemplate = [](Builder& ui) -> LaunchScene& {
  auto page = ui.Filling("Launch");
  auto& scene = page.Add<LaunchScene>();
  scene.Parts.Fade = page.Add<SceneFadeVfx>();
  page.Add<Column>(Column::Options{.Spacing = 6, .Padding = Margins::Of(22, 22), .ChildAlignment = Align::Center});

  page.Gap();
  auto logo = page.Column();
  // The logo has a fade of its own, besides the one for the whole page.
  scene.Parts.Logo = logo.Add<SceneFadeVfx>();
  Logo(logo);
  page.Child("Space", {.Height = 60});
  scene.Parts.ProgressBar = Progress(page);
  page.Gap();
  scene.Parts.Version = page.Text("tiny", "");
  scene.Parts.PlayerId = page.Text("tiny", "");
  return scene;
};

}
