#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Sudoku {

struct SudokuPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Sudoku.SudokuPuzzle";

  PuzzleType Type() const override { return PuzzleType::Sudoku; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(SudokuPuzzle, (BasePuzzle), ())

}
