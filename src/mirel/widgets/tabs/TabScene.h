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

// When the player returns to this screen, the last page is open again.
class TabScene : public MirelBaseScene<TabSceneData>, public ITabPageContextProvider, public ITabBarControllerListener {
public:
  using MirelBaseScene::SceneData;

  Task<> GoTo(TabSelect);  // opens the home tab if the bar doesn't have this one
  Task<> GoToSocial(bool usedGoToSocialModal);
  Task<> CheckPreviousTab();  // called to leave a locked page
  void SetGoToSocialOrigin(bool usedGoToSocialModal);

  // A tab with several pages passes this to its own bar, so that its pages are also reported and remembered.
  BaseTabBarController::Surroundings Surroundings() { return {.PageContexts = *this, .Listener = *this}; }

  // The action runs after the dialog for a new level, or at once if there is none.
  Task<> ShowLevelUpModalIfNecessary(std::function<void()> continueAction);

  void PlaySound(std::string_view name);

  Ref<HeaderController> Header;
  Ref<TabBarController> TabBar;
  Ref<Ads::TabSceneBannerController> Banner;
  Ref<Node> PanelLayer;  // in front of the header and the bar; pages add their panels here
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

  // If a tab has several pages, this is the page within the tab.
  TabPageIdentifier currentPage_ = TabPageIdentifier::Home, previousPage_ = TabPageIdentifier::Home;
};

Template<TabScene> TabSceneTemplate(std::vector<Tab>);

// The bar shows the tabs in this order. One of them must be the home tab.
void RegisterScenes(std::vector<Tab>);

}
