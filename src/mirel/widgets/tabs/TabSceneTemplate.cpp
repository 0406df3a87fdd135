/*
 * Builds the nodes of the tab screen and wires them into the controllers. The template stacks
 * header, page area and bar in one column, and the bar makes a button for each tab. The builders
 * only fill in references; the callbacks of the tabs first run when the scene initialises the bar.
 */
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tabs {

TabButtonController& TabButtonController::Add(Builder& row, const Tabs::Tab& tab) {
  auto& button = row.Tab(tab.Icon, tab.Title);
  button.Owner().Name = tab.Name;
  auto& item = button.Owner().Add<TabButtonController>();
  // The button stores the tab itself, because Refresh needs its callbacks long after building.
  item.Tab = tab;
  item.TabButton = button;
  item.icon_ = button.Owner().FindBelow<DsImage>()->Owner();

  Builder icon(*item.icon_);
  // The four marks can share one corner: ShowMarks shows at most one of the first three, and
  // Refresh passes no mark along with a lock.
  auto corner = Anchors::At(0, 1);
  item.dot_ = icon.Pinned("Dot", corner, {12, 12}, {27, 3}).Boxed("dot", "flame").Here;
  item.news_ = icon.Pinned("News", corner, {12, 12}, {27, 3}).Boxed("dot").Here;
  auto free = icon.Pinned("Free", corner, {48, 20}, {28, 8}).Boxed("tag", "coin");
  free.Letter("tag", TextKey::shop_free_tag).SetColor("on-coin");
  item.free_ = free.Here;
  item.lock_ = icon.Pinned("Lock", corner, {18, 18}, {28, 5}).Add<DsImage>("lock").Owner();
  item.ShowMarks(TabMark::None, /*locked=*/false);
  return item;
}

TabBarController& TabBarController::Add(Builder& column, std::span<const Tab> tabs, Node& pageParent) {
  auto room = column.Child("TabBar", {.Height = 98});
  auto& bar = room.Add<TabBarController>();
  bar.TabPageParent = pageParent;

  auto row = room.Filling("Buttons").Boxed("bar");
  row.Add<Row>(Row::Options{.ExpandHeight = true});
  bar.Vfx = row.Add<TabBarVfx>();
  for (auto& tab : tabs) {
    auto& button = TabButtonController::Add(row, tab);
    // The same button goes into both lists: buttons_ serves Refresh and GetButton, ItemControllers
    // belongs to the base class. Their order must match.
    bar.buttons_.emplace_back(button);
    bar.ItemControllers.emplace_back(button);
  }
  room.Here.SetActive(tabs.size() > 1);
  return bar;
}

Template<TabScene> TabSceneTemplate(std::vector<Tab> tabs) {
  // The template keeps the tabs and doesn't change them, so it can build the scene more than once.
  return [tabs = std::move(tabs)](Builder& ui) -> TabScene& {
    auto page = ui.Filling("Tabs");
    auto& scene = page.Add<TabScene>();
    scene.Vfx = page.Add<EntryLeaveVfx>();
    scene.Banner = page.Add<Ads::TabSceneBannerController>();

    auto content = page.Filling("Content");
    content.Add<Column>(Column::Options{.ExpandWidth = true});
    scene.Banner->ScreenContent = content.Here;
    scene.Header = content.Add(HeaderTemplate);
    // Takes the height that the header and the bar, 98 high, leave over.
    auto& pageParent = content.Child("TabPage", {.Grow = 1}).Here;
    scene.TabBar = TabBarController::Add(content, tabs, pageParent);
    scene.PanelLayer = page.Filling("PanelLayer").Here;
    return scene;
  };
}

}
