#pragma once
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/widgets/controls/SlidingToggle.h"

namespace Platform {
class CanvasGroup;
}

namespace Mirel::Crossword {

// The row above the board: the auto-check switch, and the two helps that cost coins.
class PowerUpController : public Component {
public:
  static PowerUpController& Add(Builder& body);

  void ShowAutoCheck(bool on) { toggle_->Set(on); }  // the switch doesn't move by itself when it is tapped
  void LockAutoCheck();                              // it still takes taps, so that the game can say why
  void AnimateAutocheckDisabled();                   // its edge blinks
  void ConfigLetterBomb(bool enabled, int letters);
  void SetPuzzleFinishedState();

  Ref<ButtonController> AutoCheckButton;
  Ref<Play::PowerUpButtonController> RevealTileButton, LetterBombButton;

private:
  void AddAutoCheck(Builder& row);

  Ref<SlidingToggle> toggle_;
  Ref<Node> lock_;
  Ref<CanvasGroup> edge_;
  Motion blink_;
};

}
