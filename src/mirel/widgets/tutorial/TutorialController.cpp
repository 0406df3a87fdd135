/*
 * Takes a tutorial from opening to closing. An Init function stores the data, OpenTutorial builds
 * the panel from it, and the buttons then move step_ through SetStep, which also drives the video.
 * The reference view_ blocks new data and a second opening, while isOpen_ makes closing happen
 * once.
 */
#include "mirel/widgets/tutorial/TutorialController.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/tutorial/TutorialVideoPlayerController.h"
#include "mirel/widgets/tutorial/TutorialView.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ButtonKey.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Tutorial {

void TutorialController::Init(TutorialData data) {
  // The open panel and step_ depend on the stored steps, so they stay until it closes.
  if (!view_) data_ = std::move(data);
}

void TutorialController::PuzzleInit(const PuzzleOnboardingConfig& config, const PuzzleTutorialContext& context) {
  Init(GetTutorialData(config, context));
}

void TutorialController::HomeInit(MenuTutorialType type) { Init(GetMenuTutorialData(type)); }

void TutorialController::OpenTutorial(OnClose onClose) {
  if (view_) return;
  // Checked before any state changes, so the controller is still closed after the exception.
  if (data_.Steps.empty()) throw std::logic_error("The tutorial has no steps.");

  isOpen_ = true;
  onCloseTutorial_ = std::move(onClose);
  view_ = TutorialViewTemplate.Under(FindAbove<Canvas>()->RootCanvas().Owner());
  view_->Init(data_);
  BindButtons();
  if (data_.Video) {
    video_ = view_->AddVideo();
    video_->Init(*data_.Video, [this] { CheckVideoStep(); });
  }
  // Comes after the video is added, because a tutorial of one or two steps must already prepare it
  // here.
  SetStep(0);
  view_->Open().Detach();
}

void TutorialController::BindButtons() {
  view_->OverlayClickArea->OnClick.Subscribe(*this, [this] { OnCloseClicked(); });
  view_->CloseButton->SetClick([this] { OnCloseClicked(); });
  view_->CloseButton->SetActive(clickCloseEnabled_);
  view_->PreviousButton->SetClick([this] { PreviousStep(); });
  view_->NextButton->SetClick([this] { NextStep(); });
  view_->PlayButton->SetClick([this] { CloseTutorial(); });
  if (clickCloseEnabled_) return;
  // When closing is off, Escape moves the tutorial on instead.
  for (auto& button : {view_->NextButton, view_->PlayButton}) button->Owner().Add<ButtonKey>(Key::Escape);
}

void TutorialController::NextStep() {
  if (!isOpen_) return;
  if (step_ + 1 < StepsCount()) return SetStep(step_ + 1);
  CloseTutorial();
}

void TutorialController::PreviousStep() {
  if (isOpen_ && step_ > 0) SetStep(step_ - 1);
}

void TutorialController::SetStep(int step) {
  step_ = step;
  // The text comes first, since CheckVideoStep may replace it on the last step.
  view_->ShowStep(data_.Steps[step], step);
  if (video_) CheckVideoStep();
}

// The video decoder needs much memory, so it is loaded only one step before the video.
void TutorialController::CheckVideoStep() {
  // With four steps, step_ 1 gives 2 and loads nothing, step_ 2 gives 1 and prepares the video,
  // and step_ 3 gives 0 and plays it.
  int stepsToVideo = StepsCount() - 1 - step_;
  if (stepsToVideo <= 1) video_->PrepareVideoPlayer();
  if (stepsToVideo > 0) return video_->StopVideo();

  video_->PrePlayVideo();
  bool loaded = video_->Stats() == VideoStats::Loaded;
  view_->Message->SetTextKey(loaded ? TextKey::onboarding_video_text : TextKey::onboarding_video_text_fail_load);
}

void TutorialController::PauseVideo() {
  if (video_) video_->PauseVideo();
}

void TutorialController::OnBackClick() {
  if (video_ && video_->IsFullscreen()) return video_->PauseVideo();
  CloseTutorial();
}

void TutorialController::DisableClose() {
  clickCloseEnabled_ = false;
  if (view_) view_->CloseButton->SetActive(false);
}

void TutorialController::OnCloseClicked() {
  if (clickCloseEnabled_) CloseTutorial();
}

// What the player does while the panel disappears is already meant for the screen below.
void TutorialController::CloseTutorial() {
  if (!std::exchange(isOpen_, false)) return;

  if (video_) video_->FinishVideo();
  // view_ is emptied before the panel has disappeared, so another tutorial can open meanwhile.
  std::exchange(view_, {})->Close().Detach();
  auto reached = fmt::format("{}/{}", std::exchange(step_, 0) + 1, StepsCount());
  // Called last, with the state already reset, so the callback may open the next tutorial.
  if (auto onClose = std::exchange(onCloseTutorial_, nullptr)) onClose(reached);
}

void TutorialController::Destroyed() {
  // The panel hangs under the root canvas, not under this component, so it must be removed
  // separately.
  if (view_) view_->Owner().Destroy();
}

}
