/*
 * Declares the scene that ties the board, the Enter button and the hint to one PasswordPuzzle. The
 * states call the two Update methods after changing the puzzle, since these copy its state to the
 * controls.
 */
#pragma once
#include "mirel/games/password/PasswordBoardController.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Password {

class PasswordPuzzleScene : public Play::PuzzleSceneOf<PasswordPuzzle> {
public:
  void UpdateTyping();           // also updates the Enter key
  void UpdateKeyboardLetters();  // also updates the hint

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  int PowerUpsUsed() const override { return Puzzle().PowerUpsUsed; }

  // SetUp uses these references, so the template must have filled them by then.
  struct {
    Ref<PasswordBoardController> Board;
    Ref<Play::PowerUpButtonController> RevealLetterButton;
    Ref<ButtonController> EnterButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;
};

extern const Template<PasswordPuzzleScene> PasswordPuzzleSceneTemplate;

}
