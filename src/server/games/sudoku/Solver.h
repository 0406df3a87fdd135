#pragma once
#include <array>

namespace Server::Sudoku {

inline constexpr int CellCount = 81;

// Row by row, the digits 1 to 9; 0 is an empty cell.
using Grid = std::array<int, CellCount>;

enum class Skill {
  Singles,  // the only digit for a cell, or the only cell for a digit
  Pairs,    // also naked and hidden pairs, and a digit that is confined to where a box and a line meet
};

// Whether reasoning alone fills the grid. If it does, the grid has exactly one solution.
bool CanSolve(const Grid&, Skill);

// Whether the digit is not yet in the cell's row, column or box.
bool Fits(const Grid&, int cell, int digit);

}
