/*
 * Shows the dialogs of the completion screen one after another, in the order of Chain.
 * CheckModalsToShow walks from the first link each time; false moves on to the next link, and true
 * ends the walk, which a callback from GoOn() can start again. Steps that are done must therefore
 * answer false: the level-up and review links clear their flags, ReleaseScreen remembers that it
 * ran, and the mission cards report that their animation is over.
 */
#include "mirel/play/completion/PuzzleCompleteModalsController.h"

#include "mirel/play/completion/MissionTooltips.h"
#include "mirel/play/completion/PuzzleCompleteScene.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/review/ReviewService.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/missions/FacebookGroupModal.h"
#include "mirel/widgets/review/RateUs.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "wire/config/GlobalConfig.h"

namespace Mirel::Play {

void PuzzleCompleteModalsController::CheckModalsToShow() {
  static constexpr Link Chain[] = {
      &PuzzleCompleteModalsController::TryShowLevelUpModal,
      &PuzzleCompleteModalsController::ReleaseScreen,
      &PuzzleCompleteModalsController::PlayMissionTooltips,
      &PuzzleCompleteModalsController::TryShowMissionBadgeModal,
      &PuzzleCompleteModalsController::TryToShowFacebookGroup,
      &PuzzleCompleteModalsController::TryToShowReviewModal,
  };
  // Checked at the start of each walk, so a callback that arrives after Stop() opens nothing.
  if (stopped_) return;
  for (auto link : Chain)
    if (std::invoke(link, this)) return;
}

// The callback keeps a pointer to this controller, so it may run only while the scene that holds
// it exists.
std::function<void()> PuzzleCompleteModalsController::GoOn() {
  return [this] { CheckModalsToShow(); };
}

bool PuzzleCompleteModalsController::TryShowLevelUpModal() {
  // The flag is cleared before the service is asked, so a refusal uses up the permission too.
  if (!std::exchange(CanShowLevelUpModal, false)) return false;
  if (!scene_.GetService<Levels::PlayerLevelService>().ShouldShowLevelUpModal()) return false;

  auto updateWallet = [header = scene_.Parts.Header] { header->UpdateWalletHeader(); };
  scene_.LegacyPushOverlay(Dialogs::LevelUpNew(scene_, GoOn(), updateWallet));
  return true;
}

// The player can't leave before this step, but can skip the later ones.
bool PuzzleCompleteModalsController::ReleaseScreen() {
  if (!std::exchange(released_, true)) scene_.Release();
  return false;
}

bool PuzzleCompleteModalsController::PlayMissionTooltips() {
  auto& tooltips = *scene_.Parts.MissionTooltips;
  // The callback walks through this link again, and without this check the cards would start over.
  if (tooltips.AnimationComplete()) return false;
  tooltips.Animate();
  tooltips.ExecuteAfterAnimation(GoOn());
  return true;
}

bool PuzzleCompleteModalsController::TryShowMissionBadgeModal() {
  return BadgeModalCaller.TryShowMissionBadgeModal(scene_, GoOn());
}

// The next dialog isn't opened after this one, so a visit shows at most one of the two.
bool PuzzleCompleteModalsController::TryToShowFacebookGroup() {
  return Missions::TryToShowFacebookGroup(scene_, "puzzle_complete");
}

bool PuzzleCompleteModalsController::TryToShowReviewModal() {
  if (!std::exchange(CanShowReviewModal, false)) return false;

  auto& reviews = scene_.GetService<Review::ReviewService>();
  reviews.ShowAppReviewRequest();
  if (!reviews.RateUsConfig().ShowInAppNativeReview) {
    scene_.LegacyPushOverlay(Dialogs::RateUs(scene_));
    return true;
  }
  // No callback is passed on here or to RateUs, since this is the last link.
  reviews.ShowInAppNativeReview();
  int level = scene_.GetService<Levels::PlayerLevelService>().CurrentPlayerLevel()->Level;
  scene_.GetService<Analytics::MirelAnalyticsService>().inapp_review_sent(level);
  return true;
}

}
