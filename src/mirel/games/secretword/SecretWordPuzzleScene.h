/*
 * Declares the page that shows a puzzle and passes input to its states. The Parts are references
 * which the template has to fill before SetUp uses them.
 */
#pragma once
#include "mirel/games/secretword/AttemptsView.h"
#include "mirel/games/secretword/SecretWordBoardController.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::SecretWord {

class SecretWordPuzzleScene : public Play::PuzzleSceneOf<SecretWordPuzzle> {
public:
  /* Needed after every change of the attempts or of their limit, since the counter shows both. */
  void UpdateAttempts();

  Task<> PlayVictoryAnimation() override;
  int PowerUpsUsed() const override { return Puzzle().PowerUpUsed; }

  struct {
    Ref<AttemptsView> Attempts;
    Ref<SecretWordBoardController> Board;
    Ref<Play::GuessLine> Line;
    Ref<Play::PowerUpButtonController> RevealLetterButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void UpdateKeyBoardLetters();
};

extern const Template<SecretWordPuzzleScene> SecretWordPuzzleSceneTemplate;

}
