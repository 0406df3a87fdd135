#pragma once
#include "mirel/widgets/routes/TabSceneData.h"
#include "mirel/widgets/scene/MirelBaseScene.h"
#include "mirel/widgets/tabs/TabBarController.h"

namespace Mirel {
class EntryLeaveVfx;
class HeaderController;
}
namespace Mirel::Ads {
class TabSceneBannerController;
}

namespace Mirel::Tabs {

// The screen between puzzles: the header, one page, and the bar that changes it. It comes back with the page that was
// open when it was left.
class TabScene : public MirelBaseScene<TabSceneData>, public ITabPageContextProvider, public ITabBarControllerListener {
public:
  Task<> GoTo(TabSelect);  // the home tab stands in for one that the bar lacks
  Task<> GoToSocial(bool usedGoToSocialModal);
  Task<> CheckPreviousTab();  // the way back from a locked page
  void SetGoToSocialOrigin(bool usedGoToSocialModal);

  // For the bar of a page that has pages of its own: they get their context here, and are reported and remembered.
  BaseTabBarController::Surroundings Surroundings() { return {.PageContexts = *this, .Listener = *this}; }

  // For pages that hand out experience. The action runs after the level-up dialog, or at once if none is due.
  Task<> ShowLevelUpModalIfNecessary(std::function<void()> continueAction);

  void PlaySound(std::string_view name);

  Ref<HeaderController> Header;
  Ref<TabBarController> TabBar;
  Ref<Ads::TabSceneBannerController> Banner;
  Ref<Node> PanelLayer;  // above header and bar, for the panels of a page
  Ref<EntryLeaveVfx> Vfx;

  std::string GoToSocialOrigin;
  bool TriedToShowGoToSocialModal = false;

protected:
  Task<> DidLoad() override;
  Task<> DidAppear() override;
  Task<> WillDisappear() override;
  Task<> OnOverlayExit() override;
  void PerformNativeBackClick() override;

private:
  std::shared_ptr<ITabPageContext> GetContextForTabPage(BaseTabPageController&) override;
  void OnActiveTabWillChange(const ActiveTab&) override;
  void OnActiveTabChanged(const ActiveTab&) override;
  void Report(TabPageIdentifier opened);
  void OpenSettings();

  // Always an innermost page: the feed, not the social tab around it.
  TabPageIdentifier currentPage_ = TabPageIdentifier::Home, previousPage_ = TabPageIdentifier::Home;
};

Template<TabScene> TabSceneTemplate(std::vector<Tab>);

// The tabs stand in the bar in this order. One of them is the home tab.
void RegisterScenes(std::vector<Tab>);

}
