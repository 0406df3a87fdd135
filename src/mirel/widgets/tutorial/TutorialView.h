/*
 * Declares the tutorial panel, whose public references are filled in by TutorialViewTemplate and
 * then used by the methods. Without the template they point to nothing, so the view should be
 * created through it. The controls are public so that the owner of the view can attach actions to
 * them.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"
#include "pelto/ui/Template.h"
#include "platform/motion/Motion.h"

namespace Platform {
class Button;
class CanvasGroup;
}

namespace Pelto {
class DsImageSolid;
}

namespace Mirel {
class ButtonController;
}

namespace Mirel::Dialogs {
class DialogIcon;
class ModalVfx;
}

namespace Mirel::Tutorial {

class TutorialVideoPlayerController;

class TutorialView : public Component {
public:
  void Init(const TutorialData&);
  void ShowStep(const TutorialStep&, int index);

  TutorialVideoPlayerController& AddVideo();

  Task<> Open();
  Task<> Close();  // lets presses through at once, and destroys the panel when it has disappeared

  Ref<Button> OverlayClickArea;
  Ref<ButtonController> CloseButton, PreviousButton, NextButton, PlayButton;
  Ref<TextController> Title, Subtitle, Message, StepText;
  Ref<Dialogs::DialogIcon> Icon;
  // Its children are replaced at every step, so nothing lasting may be put below it.
  Ref<DsImageSolid> PictureGround;
  Ref<Node> Progress, Pips;
  Ref<CanvasGroup> Backdrop, ModalCanvasGroup;
  Ref<Dialogs::ModalVfx> ModalVfx;

private:
  void ShowPicture(const TutorialStep&);
  void ShowProgress(int index);
  Motion FadeBackdrop(float alpha);

  int stepsCount_ = 0;
  // Doesn't own its text, so it may only refer to literals, as in Init.
  std::string_view accent_;
  Motion backdropFade_;
};

extern const Template<TutorialView> TutorialViewTemplate;

}
