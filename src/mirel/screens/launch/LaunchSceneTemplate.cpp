/*
 * Builds the launch screen in two layers: the logo directly on the page, and the rest on a node of
 * its own. That way the rest can fade in while the logo stays visible, and one outer fade can
 * still hide both.
 */
#include "mirel/screens/launch/LaunchScene.h"

namespace Mirel::Launch {

namespace {

ProgressBarView& Progress(Builder& ui) {
  auto column = ui.Pinned("Progress", Anchors::At(0.5f, 0.4f), {260, 50});
  column.Add<Column>(Column::Options{.Spacing = 12, .ChildAlignment = Align::Center});
  auto& view = column.Add<ProgressBarView>();
  view.Bar = column.Progress("brand", 0, {260, 14});
  view.Text = column.Text("small", "");
  return view;
}

}

const Template<LaunchScene> LaunchSceneTemplate = [](Builder& ui) -> LaunchScene& {
  auto page = ui.Filling("Launch");
  auto& scene = page.Add<LaunchScene>();
  auto& parts = scene.Parts;
  parts.All = page.Add<SceneFadeVfx>();
  parts.All->SetAlpha(1);  // the logo is already visible when this screen opens
  parts.Logo = page.Add(LogoTemplate);

  auto rest = page.Filling("Start");
  parts.Fade = rest.Add<SceneFadeVfx>();
  parts.ProgressBar = Progress(rest);
  auto foot = rest.Pinned("Foot", {{0, 0}, {1, 0}}, {0, 50}, {0, 22});
  foot.Add<Column>(Column::Options{.Spacing = 6, .ChildAlignment = Align::Bottom});
  parts.DebugBootableName = foot.Text("tiny", "");
  // The line for developers stays hidden until `DebugUpdateBootableInfo` gives it a text.
  parts.DebugBootableName->Owner().SetActive(false);
  parts.Version = foot.Text("tiny", "");
  parts.PlayerId = foot.Text("tiny", "");
  return scene;
};

}
