/*
 * Fills the tutorial panel with data and shows one step at a time. Init must come before ShowStep,
 * which needs the number of steps and the accent colour. ShowStep replaces the message, the
 * picture and the progress and chooses the buttons that fit the step. Open and Close run the fade
 * of the backdrop together with the motion of the panel.
 */
#include "mirel/widgets/tutorial/TutorialView.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/tutorial/TutorialPictures.h"
#include "pelto/design/DsImageSolid.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Tutorial {

void TutorialView::Init(const TutorialData& data) {
  stepsCount_ = int(data.Steps.size());
  accent_ = data.Hard ? "hard" : "brand";
  Title->SetTextKey(data.Title);
  SetTextOrHide(*Subtitle, data.Subtitle ? Words(*data.Subtitle) : Words());
  Icon->Set(data.Icon, data.Color);

  PictureGround->SetColor(DsColorComponent(data.Hard ? "hard-wash" : "paper"));
  for (auto& button : {NextButton, PlayButton}) button->InnerButton().ChangeTo(data.Hard ? "Hard" : "Primary");

  // Pips are only added here, so a second Init on the same view would leave too many.
  for (int step = 0; step < stepsCount_; step++) Builder(*Pips).Child("Pip", {.Height = 8, .Grow = 1}).Boxed("track");
  Progress->SetActive(stepsCount_ > 1);
  PreviousButton->SetActive(stepsCount_ > 1);
}

void TutorialView::ShowStep(const TutorialStep& step, int index) {
  Message->SetTextKey(step.Text);
  ShowPicture(step);
  ShowProgress(index);

  // A single step is first and last at once: it shows only the play button, as Init has hidden the
  // previous one.
  bool isLast = index == stepsCount_ - 1;
  PreviousButton->SetInteractable(index > 0);
  NextButton->SetActive(!isLast);
  PlayButton->SetActive(isLast);
}

void TutorialView::ShowPicture(const TutorialStep& step) {
  Builder ground(PictureGround->Owner());
  // The ground keeps its node for the whole tutorial, so the former picture must go before the
  // next is built.
  ground.Here.DestroyChildren();
  ground.Here.BuildBelow([&] {
    auto picture = AddPictureColumn(ground);
    auto& group = picture.Add<CanvasGroup>();
    // Pictures may contain real buttons, as in ReportContentStep. They are there to be looked at,
    // not pressed.
    group.BlocksPointer = false;
    group.SetAlpha(0);
    Animate(group).Alpha(1, 0.2f);
    step.BuildPicture(picture);
  });
}

void TutorialView::ShowProgress(int index) {
  StepText->SetText(fmt::format("{}/{}", index + 1, stepsCount_));
  // At index 1 of 3 steps the first two pips get the accent and the third is off, next to "2/3".
  for (int step = 0; auto& pip : Pips->Children())
    pip->Find<DsImageSolid>()->SetColor(DsColorComponent(step++ <= index ? accent_ : "off"));
}

Task<> TutorialView::Open() {
  Backdrop->SetAlpha(0);
  FadeBackdrop(1);
  ModalVfx->Init();
  return ModalVfx->Open();
}

Task<> TutorialView::Close() {
  Backdrop->BlocksPointer = ModalCanvasGroup->BlocksPointer = false;
  // Started before the first wait, so that both motions run at the same time.
  auto fade = FadeBackdrop(0);
  co_await ModalVfx->Close();
  co_await fade;
  // The panel may have been destroyed by others during the waits.
  if (!Gone()) Owner().Destroy();
}

Motion TutorialView::FadeBackdrop(float alpha) {
  // Closing during the opening fade would otherwise leave two motions working on the same alpha.
  backdropFade_.Kill();
  backdropFade_ = Animate(Backdrop).Alpha(alpha, 0.2f);
  return backdropFade_;
}

}
