/*
 * Declares the sudoku scene, which links the puzzle to its board, keyboard, buttons and mistake
 * counter. The scene template fills Parts, and the scene's own methods use those references
 * without checking them.
 */
#pragma once
#include "mirel/games/sudoku/SudokuBoardController.h"
#include "mirel/games/sudoku/SymbolKeyboard.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Sudoku {

class SudokuPuzzleScene : public Play::PuzzleSceneOf<SudokuPuzzle> {
public:
  void UpdateBoard();  // also updates the controls
  void UpdateMistakesText();
  void SetNoteIcon(bool noteMode);

  Task<> PlayVictoryAnimation() override;
  // Only hints count as power-ups here; the eraser and notes do not.
  int PowerUpsUsed() const override { return Puzzle().NumerosValidados; }

  // SetUp subscribes to these controls, so they must all be assigned before it runs.
  struct {
    Ref<Play::MistakesView> Mistakes;
    Ref<SudokuBoardController> Board;
    Ref<ButtonController> DeleteButton, NotesButton;
    Ref<Play::PowerUpButtonController> HintButton;
    Ref<SymbolKeyboard> Keyboard;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void OnKey(const KeyPress&);
};

extern const Template<SudokuPuzzleScene> SudokuPuzzleSceneTemplate;

}
