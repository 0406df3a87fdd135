/*
 * Lets something else take over from play for a while. The dropdown holds back the keyboard, an ad
 * the timer, and the give-up dialog, the report and the tutorial suspend both. Their closing
 * callbacks undo this before the state leaves the stack. A confirmed give-up is different: play
 * stays suspended and PuzzleFinishedState goes on top.
 */
#include "mirel/play/states/InterruptionStates.h"

#include "mirel/play/scene/BasePuzzleScene.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/ads/ContainerForAdScene.h"
#include "mirel/widgets/dialogs/GiveUp.h"
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/StatisticsTooltipController.h"

namespace Mirel::Play {

using Analytics::MirelAnalyticsService;

void HeaderDropdownState::Init() {
  Scene().SetKeyboardEnabled(false);
  Scene().Header->OpenDropdown(type_);
}

void HeaderDropdownState::OnCloseDropdown() {
  Scene().SetKeyboardEnabled(true);
  States().PopState();
}

void GiveUpModalState::Init() {
  Scene().Suspend();
  Scene().LegacyPushOverlay(Dialogs::GiveUp(Scene().Puzzle().Type(), Callback(&GiveUpModalState::OnBackRequested),
                                            Callback(&GiveUpModalState::OnConfirmGiveUp)));
}

void GiveUpModalState::OnConfirmGiveUp() {
  Scene().Puzzle().GiveUp();
  Scene().GetService<MirelAnalyticsService>().modal_give_up_accepted(Scene().Puzzle());
  States().PushState<PuzzleFinishedState>();
}

// Serves both the back button and the dialog's refusal.
void GiveUpModalState::OnBackRequested() {
  Scene().Continue();
  States().PopState();
}

void ReportPuzzleModalState::Init() {
  Scene().Suspend();
  Scene().LegacyPushOverlay(Dialogs::ReportPuzzle(Scene().Puzzle(), Callback(&ReportPuzzleModalState::OnClosed)));
}

void ReportPuzzleModalState::OnClosed() {
  Scene().Continue();
  States().PopState();
}

void ShowTooltipState::Init() {
  Scene().SetKeyboardEnabled(true);
  auto& statistics = Scene().SceneData().DailyStatistics;
  auto& puzzle = Scene().Puzzle();
  bool untouched = puzzle.IsDailyRegularOrHard() && !puzzle.IsOnGoingPuzzle && !puzzle.HasPlayerInteraction();
  // The callback may thus run inside Init and replace this state, so nothing may follow it here. A
  // puzzle that was resumed counts as touched even if the player hasn't entered anything.
  if (!statistics || !untouched) return hideCallback_();
  if (!Scene().GetService<Calendar::CalendarService>().ShouldShowStatistics(statistics->GamesPlayed))
    return hideCallback_();

  Scene().StatisticsTooltip->Show(statistics->WinRate, hideCallback_);
}

void TutorialState::Init() {
  auto& flags = Scene().GetService<Tutorial::GameFlagsService>();
  auto& puzzle = Scene().Puzzle();
  // The scene data outlive the screen, so without this a scene built anew would prompt again. The
  // flag below is completed on opening too, not on closing.
  Scene().SceneData().PromptTutorial = false;
  flags.CompleteFlag(flags.GetFlagTypeByGameMode(puzzle.Type(), puzzle.PuzzlePlayMode));
  Scene().Run(Show());
}

Task<> TutorialState::Show() {
  auto& analytics = Scene().GetService<MirelAnalyticsService>();
  Scene().Suspend();
  analytics.gameplay_help(Scene().Puzzle(), OriginScreen::GamePlay);

  auto step = co_await Scene().ShowTutorial();
  analytics.gameplay_help_closed(Scene().Puzzle(), OriginScreen::GamePlay, step);
  Scene().Continue();
  onCloseTutorial_();
}

void TutorialState::OnBackRequested() { Scene().GoBackInTutorial(); }

void ShowingAdState::Init() {
  Scene().Timer->Pause();
  // Interstitials pass through here as well. Only the start function is handed on; OnAdEnded
  // stands in for the ad's own callback.
  Scene().LegacyPushOverlay(ContainerForAdSceneData::Rewarded(ad_.Start, Callback(&ShowingAdState::OnAdEnded)));
}

void ShowingAdState::OnAdEnded(bool rewardEarned) {
  Scene().Timer->Resume();
  States().PopState();
  // Comes last because it may change the stack itself: MoreMistakesV2State::AfterAd pops the state
  // that lay beneath the ad.
  if (ad_.Callback) ad_.Callback(rewardEarned);
}

}
