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
  void Enter();

  void BlockInputs() { inputBlocker_->SetActive(true); }
  void AllowInputs() { inputBlocker_->SetActive(false); }

  Ref<ButtonController> NextButton, ShareButton, HomeButton;

private:
  Ref<Node> inputBlocker_;
};

}
