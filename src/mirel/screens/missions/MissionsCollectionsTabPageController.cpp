/*
 * Runs the page that holds the missions and the collection as two sub tabs, and describes the tab
 * that leads to it. A fixed mission that waits to be collected puts a dot on that tab and on the
 * missions sub tab; both ask MissionsService. The dot on the sub tab follows OnMissionsUpdated.
 * Showing the page opens the missions first and then, if it is due, the tutorial about badges.
 */
#include "mirel/screens/missions/MissionsCollectionsTabPageController.h"

#include "mirel/screens/missions/CollectionTabController.h"
#include "mirel/screens/missions/MissionsTab.h"
#include "mirel/screens/missions/MissionsTabController.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "mirel/widgets/tutorial/TutorialController.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Missions {

Tabs::Tab MissionsTab() {
  auto mark = [](IGenericSceneManager& screen) {
    return screen.GetService<MissionsService>().HasFixedMissionToCollect() ? Tabs::TabMark::Dot : Tabs::TabMark::None;
  };
  return {.Select = Tabs::TabSelect::Stickers,
          .Name = "MissionsTab",
          .Icon = "trophy",
          .Title = TextKey::stickers_tab_achievements,
          .Page = MissionsCollectionsTemplate,
          .Banner = Ads::MirelBannerType::Badges,
          .Mark = mark};
}

Task<> MissionsCollectionsTabPageController::OnInit() {
  Bar->Init(Scene());
  Scene().GetService<MissionsService>().OnMissionsUpdated.Subscribe(*this, [this] { ShowMarks(); });
  // The event only tells of later changes, so the first state is read here.
  ShowMarks();
  return Ready();
}

Task<> MissionsCollectionsTabPageController::OnShow() {
  co_await Bar->Open(MissionsIndex);
  // The page can be gone by the time the sub tab is open, so Gone is asked before Scene is used.
  if (!Gone() && Scene().GetService<BadgesService>().ShouldShowTutorial()) OpenBadgesTutorial();
}

void MissionsCollectionsTabPageController::ShowMarks() {
  Bar->ShowDot(MissionsIndex, Scene().GetService<MissionsService>().HasFixedMissionToCollect());
}

// The tutorial counts as seen when it opens.
void MissionsCollectionsTabPageController::OpenBadgesTutorial() {
  Scene().GetService<Tutorial::GameFlagsService>().CompleteFlag(Tutorial::FlagType::BadgesTutorial);
  auto& tutorial = Owner().Add<Tutorial::TutorialController>();
  tutorial.DisableClose();
  tutorial.HomeInit(Tutorial::MenuTutorialType::Badges);
  tutorial.OpenTutorial([](const std::string&) {});
}

const Template<MissionsCollectionsTabPageController> MissionsCollectionsTemplate = [](Builder& ui) -> auto& {
  auto page = ui.Filling("MissionsCollection");
  auto& host = page.Add<MissionsCollectionsTabPageController>();
  // The order must match MissionsIndex and CollectionIndex: the first entry is 0, the second 1.
  host.Bar = Tabs::SubTabBarController::Add(
      page, {{"MissionsSubTab", "target", TextKey::stickers_tab_achievements, MissionsTabTemplate, "flame"},
             {"CollectionSubTab", "badge", TextKey::stickers_tab_collection, CollectionTabTemplate}});
  return host;
};

}
