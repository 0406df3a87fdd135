#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Play {

// The ways on from a result. The filled button is the next puzzle, or home if there is none.
class FooterController : public Component {
public:
  static FooterController& Add(Builder& column);

  void Init(const BasePuzzle& finished, bool hasNextPuzzle, bool canShare);
  void Enter();  // the buttons grow in, one row after the other

  void BlockInputs() { inputBlocker_->SetActive(true); }
  void AllowInputs() { inputBlocker_->SetActive(false); }

  Ref<ButtonController> NextButton, ShareButton, HomeButton;

private:
  Ref<Node> inputBlocker_;
};

}
