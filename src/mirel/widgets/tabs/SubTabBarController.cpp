/*
 * Builds and runs a bar of tabs within a page. Add creates a row of buttons with the page area
 * below, and AddButton gives each tab a button, a dot and an item controller. Init must follow,
 * because it supplies the scene that TabClicked needs.
 */
#include "mirel/widgets/tabs/SubTabBarController.h"

#include "mirel/widgets/tabs/TabScene.h"

namespace Mirel::Tabs {

SubTabBarController& SubTabBarController::Add(Builder& ui, const std::vector<SubTab>& tabs) {
  auto column = ui.Filling("SubTabs");
  column.Add<Column>(Column::Options{.Spacing = 12, .ExpandWidth = true});
  auto& bar = column.Add<SubTabBarController>();

  auto margin = column.Column({.Padding = Margins::Of(22, 0)});
  bar.Buttons = margin.Here;
  // Of the row's height of 55, 4 + 7 go to the padding, which leaves 44 for the buttons.
  Margins inset{.Left = 4, .Right = 4, .Top = 4, .Bottom = 7};
  auto row = margin.Row({.Height = 55, .Padding = inset}).Boxed("segments");
  for (auto& tab : tabs) bar.AddButton(row, tab);
  bar.TabPageParent = column.Child("SubTabPage", {.Grow = 1}).Here;
  return bar;
}

void SubTabBarController::AddButton(Builder& row, const SubTab& tab) {
  auto face = row.Pressable("Segment", {.Grow = 1, .Spacing = 8, .Stretch = false}, Axis::Horizontal);
  face.Icon(tab.Icon, 24);
  face.Text("card", tab.Title);
  // One dot and one item controller are added per tab, so the same index finds both in Open and
  // ShowDot.
  dots_.emplace_back(face.Child("Dot", {11, 11}).Boxed("dot", tab.DotColor).Here);
  dots_.back()->SetActive(false);

  auto& button = face.Control();
  button.Owner().Name = tab.Name;
  auto& item = button.Owner().Add<BaseTabBarItemController>();
  item.TabButton = button;
  item.TabPageControllerTemplate = tab.Page;
  ItemControllers.emplace_back(item);
}

void SubTabBarController::Init(TabScene& scene) {
  // Set before the tabs are enabled, because TabClicked plays its sound through it.
  scene_ = scene;
  Setup(scene.Surroundings());
  ShowAndEnableTabs();
}

void SubTabBarController::TabClicked(BaseTabBarItemController&, bool forced) {
  // A forced click makes no sound.
  if (!forced) scene_->PlaySound("tab");
}

}
