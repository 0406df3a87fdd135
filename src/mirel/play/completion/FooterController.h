#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

// The filled button opens the next puzzle, or the home page if there is none.
class FooterController : public Component {
public:
  static FooterController& Add(Builder& column);

  void Init(const BasePuzzle& finished, bool hasNextPuzzle, bool canShare);
  void BlockInputs() { inputBlocker_->SetActive(true); }

  // Until they can be pressed, the buttons of a new result are hidden.
  void Hide();
  void Enter();

  Ref<ButtonController> NextButton, ShareButton, HomeButton;

private:
  Ref<Node> inputBlocker_;
};

}
