/*
 * Gives sudoku puzzles their own type and store name; the data is all in BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Sudoku {

struct SudokuPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Sudoku.SudokuPuzzle";
};
BOOST_DESCRIBE_STRUCT(SudokuPuzzle, (Puzzle::BasePuzzle), ())

}
