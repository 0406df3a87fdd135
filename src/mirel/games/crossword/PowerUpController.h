/*
 * Holds the help buttons of the crossword, which are public so that the gameplay state can show
 * and blink them directly.
 */
#pragma once
#include "mirel/play/controls/HelpSwitch.h"
#include "mirel/play/controls/PowerUpButtonController.h"

namespace Mirel::Crossword {

class PowerUpController : public Component {
public:
  static PowerUpController& Add(Builder& body);

  void ConfigLetterBomb(bool enabled, int letters);
  void SetPuzzleFinishedState();

  Ref<Play::HelpSwitch> AutoCheckButton;
  Ref<Play::PowerUpButtonController> RevealTileButton, LetterBombButton;
};

}
