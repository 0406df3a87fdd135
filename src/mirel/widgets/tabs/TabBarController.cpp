/*
 * Keeps the tab buttons in step with the scene and guards page changes. A refresh runs the
 * callbacks of each tab and stores the answers in its button, from which the page and the banner
 * follow. ActiveTabWillChange blocks further changes until ActiveTabChanged lifts the block and
 * refreshes. Init must come first, because Refresh reads the scene.
 */
#include "mirel/widgets/tabs/TabBarController.h"

#include "mirel/services/missions/MissionsService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/design/DsImage.h"
#include "platform/motion/Animate.h"

namespace Mirel::Tabs {

void TabButtonController::Refresh(IGenericSceneManager& screen) {
  Owner().SetActive(!Tab.IsOffered || Tab.IsOffered(screen));
  // Set before the two lines below, which pick the page and the marks by it. A tab without this
  // callback is never locked.
  locked_ = Tab.IsLocked && Tab.IsLocked(screen);
  TabPageControllerTemplate = locked_ ? Tab.LockedPage : Tab.Page;
  ShowMarks(Tab.Mark && !locked_ ? Tab.Mark(screen) : TabMark::None, locked_);
}

void TabButtonController::ShowMarks(TabMark mark, bool locked) {
  dot_->SetActive(mark == TabMark::Dot);
  news_->SetActive(mark == TabMark::News);
  free_->SetActive(mark == TabMark::Free);
  lock_->SetActive(locked);
}

void TabButtonController::OnSelect() {
  icon_->Place.SetScale(0.7f);
  Animate(icon_).Scale(1, 0.3f).With(Ease::OutBack);
}

void TabBarVfx::Show() {
  tween_.Kill();
  // Starts from the hidden position even if a Hide was halfway, so the bar slides in the full way.
  Place().SetAnchoredPosition({0, HideYPosition});
  tween_ = Animate(*this).AnchoredY(0, 0.5f);
}

void TabBarVfx::Hide() {
  tween_.Kill();
  tween_ = Animate(*this).AnchoredY(HideYPosition, 0.3f);
}

void TabBarController::Init(TabScene& scene) {
  scene_ = scene;
  Vfx->Place().SetAnchoredPosition({0, TabBarVfx::HideYPosition});
  Refresh();
  scene.GetService<Missions::MissionsService>().OnMissionsUpdated.Subscribe(*this, [this] { Refresh(); });
  Setup(scene.Surroundings());
}

void TabBarController::Refresh() {
  for (auto& button : buttons_) button->Refresh(*scene_);
}

TabButtonController* TabBarController::GetButton(TabSelect select) const {
  // A button that isn't offered is inactive and counts as missing, which lets GoTo fall back to
  // the home tab.
  auto found = std::ranges::find_if(
      buttons_, [&](auto& button) { return button->Tab.Select == select && button->Owner().IsSetActive(); });
  return found == buttons_.end() ? nullptr : found->Get();
}

void TabBarController::TabClicked(BaseTabBarItemController& item, bool forced) {
  Refresh();
  // Forced clicks come from code, so they make no sound and keep the origin that GoToSocial has
  // set.
  if (forced || isChangingTab_) return;

  scene_->PlaySound("tab");
  if (&item == GetButton(TabSelect::Social)) scene_->SetGoToSocialOrigin(/*usedGoToSocialModal=*/false);
}

void TabBarController::ActiveTabWillChange(BaseTabBarItemController* next) {
  isChangingTab_ = true;
  scene_->Banner->HideBanner();
  auto* button = static_cast<TabButtonController*>(next);
  if (button && button->Tab.Banner && !button->IsLocked()) scene_->Banner->ShowNewBanner(*button->Tab.Banner);
}

void TabBarController::ActiveTabChanged(const ActiveTab&) {
  isChangingTab_ = false;
  Refresh();
}

}
