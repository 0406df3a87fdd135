/*
 * Builds the logo from letter tiles with a line of text below, which appears later than the tiles.
 */
#include "mirel/screens/launch/LocalizableLogo.h"

#include "pelto/text/TextKeys.h"

namespace Mirel::Launch {

void LocalizableLogo::Init() {
  // The text is renewed before the fade starts, so the player never sees it in a wrong language.
  Line->RefreshTextFromKey();
  Vfx->Enter().Detach();
}

const Template<LocalizableLogo> LogoTemplate = [](Builder& ui) -> LocalizableLogo& {
  auto logo = ui.Pinned("Logo", Anchors::At(0.5f, 0.56f), {452, 140});
  auto& controller = logo.Add<LocalizableLogo>();
  logo.Add<Column>(Column::Options{.Spacing = 18, .ChildAlignment = Align::Center});

  auto name = logo.Row({.Height = 92, .Spacing = 8, .Stretch = false});
  name.Child("M", {84, 84}).Boxed("day-chosen").Letter("letter", "M").SetColor(DsColorComponent("on-brand"));
  for (auto letter : {"I", "R", "E", "L"}) name.Child(letter, {84, 84}).Boxed("key").Letter("letter", letter);

  auto line = logo.Column();
  // The effect covers just the line, so the tiles are visible from the beginning.
  controller.Vfx = line.Add<SceneFadeVfx>();
  controller.Line = line.Text("body", TextKey::daily_tutorial_title);
  return controller;
};

}
