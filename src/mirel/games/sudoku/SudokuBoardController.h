#pragma once
#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "mirel/games/sudoku/SudokuTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Sudoku {

// The grid, in play and as a picture: on the completion screen and in the tutorial. It never changes a puzzle.
class SudokuBoardController : public Component {
public:
  static SudokuBoardController& In(Builder area);

  // Builds a tile for each cell, with nothing selected. The cells may be a corner of a puzzle.
  void DrawBoard(std::span<const SudokuCell>);
  // Shows the cells as they are now, and marks those that see the selected one or hold its number.
  void UpdateAllViews(std::span<const SudokuCell>, const SudokuCell* selected);
  SudokuTileController& TileOf(const SudokuCellPosition& cell) const { return *tiles_.at({cell.X, cell.Y}); }

  Task<> BoardEntryAnimation();  // taps count when it is over
  void AnimateCorrectTileGroup(const SudokuAttemptResult&);
  Task<> BoardVictoryAnimation();

  Signal<int /*x*/, int /*y*/> OnClickTile;

private:
  Ref<Play::Board> board_;
  std::map<std::pair<int, int>, Ref<SudokuTileController>> tiles_;  // by x and y
  bool entering_ = false;
};

}
