/*
 * Builds the row of help buttons, labels the letter bomb and blocks the whole row when the puzzle
 * is finished. ConfigLetterBomb must follow Add, because the bomb has no label until then.
 */
#include "mirel/games/crossword/PowerUpController.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Crossword {

PowerUpController& PowerUpController::Add(Builder& body) {
  using Play::PowerUpButtonController;
  auto row = body.Row({.Spacing = 8, .Padding = {.Left = 16, .Right = 16, .Top = 4, .Bottom = 6}}).Named("PowerUps");
  auto& bar = row.Add<PowerUpController>();
  bar.AutoCheckButton = Play::HelpSwitch::Add(row, "AutoCheck", TextKey::powerup_auto_check_label);
  bar.RevealTileButton = PowerUpButtonController::Add(row, "RevealLetter", "reveal-letter",
                                                      TextKey::powerup_reveal_letter_label, Axis::Vertical);
  // The label contains the number of letters, which isn't known yet.
  bar.LetterBombButton = PowerUpButtonController::Add(row, "LetterBomb", "bomb", "", Axis::Vertical);
  return bar;
}

void PowerUpController::ConfigLetterBomb(bool enabled, int letters) {
  LetterBombButton->SetLabel(Filled(TextKey::powerup_letter_bomb_label, letters));
  // A bomb that isn't enabled is hidden, not merely greyed out.
  LetterBombButton->SetActive(enabled);
}

void PowerUpController::SetPuzzleFinishedState() {
  // An alarm about mistakes may have left the switch blinking, which would draw the player to a
  // button that no longer reacts.
  AutoCheckButton->StopBlinking();
  AutoCheckButton->SetInteractable(false);
  RevealTileButton->SetInteractable(false);
  LetterBombButton->SetInteractable(false);
}

}
