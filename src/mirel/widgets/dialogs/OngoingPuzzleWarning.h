/*
 * Declares a warning about a puzzle in progress as a panel with a controller, a row for time and
 * difficulty, and a template that connects them.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/DifficultyStyle.h"
#include "mirel/widgets/dialogs/BaseModalController.h"
#include "pelto/ui/Template.h"

namespace Mirel::Dialogs {

class OngoingPuzzleView : public Component {
public:
  static OngoingPuzzleView& Add(Builder& panel);

  void Setup(bool hideTime, std::string time, const Words& difficulty, DifficultyColor);

private:
  Ref<TextController> time_, difficulty_;
  Ref<DsImageSolid> pill_;
};

class OngoingPuzzleWarningModalController : public BaseModalController {
public:
  /* Hides the Init without parameters from the base class, which must still run before Show
     because it creates Vfx; call that one through BaseModalController. */
  void Init(bool hideTime, std::string time, const Words& difficulty, DifficultyColor, Action onCancel,
            Action onProceed);

  /* Set by the template; Init dereferences this view and both buttons. */
  Ref<OngoingPuzzleView> OngoingPuzzleView;
  Ref<ButtonController> StartNewPuzzleButton, CancelButton;
};

extern const Template<OngoingPuzzleWarningModalController> OngoingPuzzleWarningTemplate;

}
