#pragma once
#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "mirel/games/sudoku/SudokuTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Sudoku {

class SudokuBoardController : public Component {
public:
  static SudokuBoardController& In(Builder area);

  // `cells` may be only a part of a puzzle.
  void DrawBoard(std::span<const SudokuCell>);
  // Marks the cells with the selected number, and those in the row, column or group of the selected cell.
  void UpdateAllViews(std::span<const SudokuCell>, const SudokuCell* selected);
  SudokuTileController& TileOf(const SudokuCellPosition& cell) const { return *tiles_.at({cell.X, cell.Y}); }

  Task<> BoardEntryAnimation();  // until this is done, presses have no effect
  void AnimateCorrectTileGroup(const SudokuAttemptResult&);
  Task<> BoardVictoryAnimation();

  Signal<int /*x*/, int /*y*/> OnClickTile;

private:
  Ref<Play::Board> board_;
  std::map<std::pair<int, int>, Ref<SudokuTileController>> tiles_;  // by x and y
  bool entering_ = false;
};

}
