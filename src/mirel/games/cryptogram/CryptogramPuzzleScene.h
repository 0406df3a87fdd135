/*
 * Declares the puzzle screen and the controls it works with. The template fills Parts, SetUp then
 * connects them, and BeginPlay hands over to the input state.
 */
#pragma once
#include "mirel/games/cryptogram/CryptogramScrollController.h"
#include "mirel/play/board/DragController.h"
#include "mirel/play/controls/HelpSwitch.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Cryptogram {

class CryptogramPuzzleScene : public Play::PuzzleSceneOf<CryptogramPuzzle> {
public:
  // The marked cell may differ from the puzzle's selected one, or be null for no mark.
  void ShowPuzzle(const CryptogramPuzzle&, const CryptogramLetter* marked);
  void UpdateBoard();
  void PlaceArrowKeys();  // must be called after the letter keys were created

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  // The count lives in the puzzle, which raises it at each use of the reveal power-up.
  int PowerUpsUsed() const override { return Puzzle().RevealedLetters; }

  struct {
    Ref<Play::MistakesView> Mistakes;
    Ref<CryptogramScrollController> Scroll;
    Ref<Play::DragController> Drag;
    Ref<Play::HelpSwitch> AutoFillButton;
    Ref<Play::PowerUpButtonController> RevealLetterButton;
    Ref<ButtonController> PreviousAvailableTileButton, NextAvailableTileButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void BindKeyboard();
  void OnKey(const KeyPress&);
};

extern const Template<CryptogramPuzzleScene> CryptogramPuzzleSceneTemplate;

}
