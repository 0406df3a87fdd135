/*
 * Makes sudoku puzzles by filling a grid at random and then emptying opposite cells while the
 * solver can still finish it.
 */
#include "server/games/sudoku/Maker.h"

#include <numeric>

namespace Server::Sudoku {

namespace {

constexpr int RegularGivens = 38, HardGivens = 24;

// Tries the digits in random order and goes back when a later cell has none left. The cells from
// `cell` on must be empty, so a failed digit is reset to 0; otherwise Fits would still see it.
bool FillFrom(int cell, Grid& grid, Random& random) {
  if (cell == CellCount) return true;
  std::array digits{1, 2, 3, 4, 5, 6, 7, 8, 9};
  random.Shuffle(digits);
  for (int digit : digits) {
    if (!Fits(grid, cell, digit)) continue;
    grid[cell] = digit;
    if (FillFrom(cell + 1, grid, random)) return true;
    grid[cell] = 0;
  }
  return false;
}

// Empties pairs of opposite cells as long as the skill can still solve the grid, until `fewestGivens` are left.
Puzzle Dig(Skill skill, int fewestGivens, Random& random) {
  Puzzle puzzle;
  FillFrom(0, puzzle.Solution, random);
  puzzle.Givens = puzzle.Solution;

  // The cells 0 to 40. Cell 3 is paired with 77, and the middle cell 40 with itself.
  std::array<int, CellCount / 2 + 1> firstHalf{};
  std::iota(firstHalf.begin(), firstHalf.end(), 0);
  random.Shuffle(firstHalf);
  for (int cell : firstHalf) {
    auto fewer = puzzle.Givens;
    fewer[cell] = 0;
    fewer[CellCount - 1 - cell] = 0;
    // A pair that can't go now is not tried again, so more givens than the minimum may remain.
    if (CellCount - std::ranges::count(fewer, 0) >= fewestGivens && CanSolve(fewer, skill)) puzzle.Givens = fewer;
  }
  return puzzle;
}

}

Puzzle MakeRegular(Random& random) { return Dig(Skill::Singles, RegularGivens, random); }

Puzzle MakeHard(Random& random) {
  while (true) {
    auto puzzle = Dig(Skill::Pairs, HardGivens, random);
    if (!CanSolve(puzzle.Givens, Skill::Singles)) return puzzle;
  }
}

}
