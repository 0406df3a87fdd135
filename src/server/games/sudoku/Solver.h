#pragma once
#include <array>

namespace Server::Sudoku {

inline constexpr int CellCount = 81;

// Row by row, the digits 1 to 9; 0 is an empty cell.
using Grid = std::array<int, CellCount>;

enum class Skill {
  Singles,  // finds a cell with one possible digit, or a digit with one possible cell
  Pairs,    // also uses naked and hidden pairs, and digits that are confined to where a box and a line meet
};

// True if this skill fills the whole grid. The grid then has exactly one solution.
bool CanSolve(const Grid&, Skill);

bool Fits(const Grid&, int cell, int digit);

}
