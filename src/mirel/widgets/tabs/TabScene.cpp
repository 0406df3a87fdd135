/*
 * Runs the screen that holds the tabs, from loading to leaving. DidLoad prepares the header,
 * banner and bar, then DidAppear picks the page to open and switches to it through GoTo. The bars
 * report page changes to the two listener methods, which keep the current and previous page,
 * remember the page for the next visit and send analytics. CheckPreviousTab uses that same record
 * to find the way back.
 */
#include "mirel/widgets/tabs/TabScene.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "mirel/widgets/routes/SettingsSceneData.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "mirel/widgets/sound/AudioManager.h"
#include "pelto/loading/LoadingManager.h"
#include "pelto/scene/DefineScene.h"
#include "platform/assets/Assets.h"
#include "platform/frame/MainLoop.h"
#include "platform/input/HitTest.h"

namespace Mirel::Tabs {

using Analytics::MirelAnalyticsService;
using Page = TabPageIdentifier;

// Maps a page to the tab that holds it. Pages without a case, SocialLocked among them, count as
// Social, so a new page of another tab needs its own case.
static TabSelect TabOf(Page page) {
  switch (page) {
    case Page::Home:
    case Page::Puzzle: return TabSelect::Home;
    case Page::Stickers:
    case Page::Achievements:
    case Page::Collection:
    case Page::MissionsCollection: return TabSelect::Stickers;
    case Page::Shop: return TabSelect::Shop;
    default: return TabSelect::Social;
  }
}

void TabPage::OnBackClick() { Scene().GoTo(TabSelect::Home).Detach(); }

TabScene& TabPage::Scene() const { return *Context().Scene; }

Task<> TabScene::DidLoad() {
  auto& ads = GetService<Ads::AdService>();
  ads.GetBannerService(Ads::MirelBannerType::Puzzle)->Hide();
  Header->Init(HeaderContext::ForTabs(*this, [this] { OpenSettings(); }, [this] { GoTo(TabSelect::Shop).Detach(); }));
  // Must come before the first page change, in which the bar hides and shows banners.
  Banner->Init(ads);
  TabBar->Init(*this);
  PlaySound("transition");
  Vfx->Enter().Detach();
  return Ready();
}

Task<> TabScene::DidAppear() {
  TabBar->ShowAndEnableTabs();
  PlaySound("open");

  auto loading = GetManager<LoadingManager>().Show();
  auto result = TryGetSceneDataResult<TabSceneResult>();
  // A request for the shop beats the remembered page, and home opens if there is neither.
  auto page = result && result->GoToShopTab ? Page::Shop : SceneData().ReturnTabPage.value_or(Page::Home);
  SetGoToSocialOrigin(/*usedGoToSocialModal=*/false);
  co_await GoTo(TabOf(page));
  // Set after the switch, so both pages start equal and CheckPreviousTab goes by the page just
  // opened until the next change.
  previousPage_ = currentPage_;
  loading->Hide();
}

Task<> TabScene::WillDisappear() {
  TabBar->Hide();
  Banner->SoftHideBanner();
  return Vfx->Exit();
}

Task<> TabScene::OnOverlayExit() {
  auto answer = TryGetOverlaySceneDataResult<LegacyModalSceneDataResult>();
  // Popping this scene ends the app, unless the overlay has left a callback to run instead.
  if (answer && answer->ShouldPopScene && !answer->CloseModalCallback) MainLoop::Quit();
  RunCloseModalCallback();
  return Ready();
}

// The page doesn't hear the key while a tutorial is opening above it.
void TabScene::PerformNativeBackClick() {
  auto& page = TabBar->CurrentActiveTab().PageController;
  if (page && CanReach(page->Owner())) static_cast<TabPage&>(*page).OnBackClick();
}

Task<> TabScene::GoTo(TabSelect select) {
  auto* button = TabBar->GetButton(select);
  // The home tab must be present and offered, because it is the last resort here.
  return (button ? button : TabBar->GetButton(TabSelect::Home))->ForceClick();
}

Task<> TabScene::GoToSocial(bool usedGoToSocialModal) {
  // Set before the switch, so that the page can already read where the player came from.
  SetGoToSocialOrigin(usedGoToSocialModal);
  return GoTo(TabSelect::Social);
}

Task<> TabScene::CheckPreviousTab() {
  // Tested first because TabOf turns SocialLocked into Social, for which the next line stays where
  // it is. After Shop and then the locked page, previousPage_ is Shop and the player returns
  // there.
  if (previousPage_ == Page::SocialLocked) return GoTo(TabSelect::Home);
  return TabOf(previousPage_) == TabSelect::Social ? Ready() : GoTo(TabOf(previousPage_));
}

void TabScene::SetGoToSocialOrigin(bool usedGoToSocialModal) {
  GoToSocialOrigin = usedGoToSocialModal ? "GoToSocialModal" : "Tab";
}

std::shared_ptr<ITabPageContext> TabScene::GetContextForTabPage(BaseTabPageController&) {
  auto context = std::make_shared<TabPageContext>();
  context->Scene = *this;
  return context;
}

void TabScene::OnActiveTabWillChange(const ActiveTab& current) {
  // Without a page controller no page is being left, so the previous page stays as it was.
  if (current.PageController) previousPage_ = currentPage_;
}

void TabScene::OnActiveTabChanged(const ActiveTab& current) {
  if (!current.PageController) return;
  auto page = dynamic_cast<TabPage&>(*current.PageController).Identifier();
  // These two pages hold a bar of their own, whose pages are reported separately. Going from Shop
  // to MissionsCollection leaves currentPage_ at Shop until an inner page such as Achievements
  // arrives, so its report names Shop as the previous page.
  bool holdsOtherPages = page == Page::MissionsCollection || page == Page::Social;
  if (holdsOtherPages) return;

  currentPage_ = page;
  SceneData().ReturnTabPage = page;
  Report(page);
}

void TabScene::Report(Page opened) {
  auto& analytics = GetService<MirelAnalyticsService>();
  switch (opened) {
    case Page::Home: return analytics.tab_home(previousPage_);
    case Page::Shop: return analytics.shop_open(previousPage_);
    case Page::Achievements: return analytics.tab_missions(previousPage_, opened);
    case Page::Collection: return analytics.tab_collectibles(previousPage_, opened);
    default: return analytics.tab_social_open(previousPage_, opened);
  }
}

Task<> TabScene::ShowLevelUpModalIfNecessary(Action continueAction) {
  auto& levels = GetService<Levels::PlayerLevelService>();
  // The level must have arrived before the header and the question about the dialog read it.
  co_await Loading::LoadUntilDone(GetApplication(), [&] { return levels.RequestPlayerLevel(); });
  Header->UpdateLevelHeader(/*playExpAnimation=*/false);
  if (levels.ShouldShowLevelUpModal())
    LegacyPushOverlay(Dialogs::LevelUpNew(*this, continueAction, [this] { Header->UpdateWalletHeader(); }));
  else if (continueAction)
    continueAction();
}

void TabScene::OpenSettings() {
  PushScene(SettingsSceneData());
  GetService<MirelAnalyticsService>().settings_open(OriginScreen::Home);
}

void TabScene::PlaySound(std::string_view name) {
  GetManager<Sound::AudioManager>().PlaySfx(Assets::Current().Get<AudioClip>(fmt::format("sounds/{}.ogg", name)));
}

void RegisterScenes(std::vector<Tab> tabs) {
  DefineScene(TabSceneData().SceneName(), TabSceneTemplate(std::move(tabs)));
}

}
