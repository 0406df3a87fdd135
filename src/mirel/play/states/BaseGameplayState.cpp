/*
 * Carries out the header actions that several states share: going home, opening settings or the
 * shop, and pushing the state for a dropdown, a dialog, the tutorial or an ad. Settings and shop
 * open as scenes after PrepareToLeave. The rest goes through the scene's StateMachineManager, so
 * the state that asked waits beneath the pushed one.
 */
#include "mirel/play/states/BaseGameplayState.h"

#include "mirel/play/controls/BannerController.h"
#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/InterruptionStates.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/widgets/routes/SettingsSceneData.h"
#include "mirel/widgets/routes/ShopSceneData.h"

namespace Mirel::Play {

StateMachineManager& BaseGameplayState::States() const { return Scene().States; }

void BaseGameplayState::GoBackScene() {
  auto& scene = Scene();
  scene.SavePuzzle();
  scene.GetService<Analytics::MirelAnalyticsService>().back_button_click(scene.Puzzle(),
                                                                         scene.Timer->GetPuzzleDuration());

  auto& interstitial = scene.GetService<Config::ConfigService>().Config().Ads.Interstitial.InterPostPuzzle;
  // Both the config switch and the scene must agree to an ad; otherwise the player goes home at
  // once.
  if (!interstitial.ShowOnReturnToHome || !scene.InterstitialIsDue()) return scene.BackToHome();
  States().PushState<ShowingAdState>(ContainerForAdSceneData::Interstitial(
      [&scene](Action closed) { return scene.ShowInterstitialPostPuzzle(closed); }, [&scene] { scene.BackToHome(); }));
}

void BaseGameplayState::OpenSettings() {
  Scene().PrepareToLeave();
  Scene().GetService<Analytics::MirelAnalyticsService>().settings_open(OriginScreen::GamePlay, &Scene().Puzzle());
  Scene().PushScene(SettingsSceneData());
}

void BaseGameplayState::GoToShopScene() {
  Scene().PrepareToLeave();
  Scene().GetService<Analytics::MirelAnalyticsService>().shop_open(Analytics::TabPageIdentifier::Puzzle);
  Scene().Banner->HideBanner();
  Scene().PushScene(ShopSceneData());
}

void BaseGameplayState::OpenGiveUp() { States().PushState<GiveUpModalState>(); }
void BaseGameplayState::OpenDropdown(DropdownType type) { States().PushState<HeaderDropdownState>(type); }
void BaseGameplayState::OpenReportPuzzle() { States().PushState<ReportPuzzleModalState>(); }

void BaseGameplayState::OpenTutorial() {
  // TutorialState resumes play but doesn't pop itself, so the callback does it.
  States().PushState<TutorialState>([&states = States()] { states.PopState(); });
}

// The closed callback runs after ShowingAdState has popped itself, so the state that called this
// is on top again.
void BaseGameplayState::GoToRewardedAdScene(StartAd start, AdClosed closed) {
  States().PushState<ShowingAdState>(ContainerForAdSceneData::Rewarded(std::move(start), std::move(closed)));
}

void PlayState::OnDebugLosePuzzle() {
  // GiveUp comes first, because PuzzleFinishedState picks the closing animation from the puzzle's
  // result.
  Scene().Puzzle().GiveUp();
  States().PushState<PuzzleFinishedState>();
}

}
