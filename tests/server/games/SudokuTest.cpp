/*
 * Makes twenty pairs of sudoku from fixed seeds and checks that each has one solution and needs
 * the skill its mode promises: singles for regular, pairs but not singles alone for hard.
 * CountSolutions fills the emptiest choice first and recurses on its own copy of the grid.
 */
#include "server/games/sudoku/Maker.h"

namespace Server::Sudoku {

// By trying everything, so that it shares no reasoning with the solver.
static int CountSolutions(Grid grid) {
  // Ten choices are more than a cell can have, so the first empty cell always replaces them. A
  // cell with one choice or none ends the search early; none makes the sum below 0.
  int tightest = -1;
  std::vector<int> choices(10);
  for (int cell = 0; cell < CellCount && choices.size() > 1; ++cell) {
    if (grid[cell] != 0) continue;
    std::vector<int> digits;
    for (int digit = 1; digit <= 9; ++digit)
      if (Fits(grid, cell, digit)) digits.push_back(digit);
    if (digits.size() >= choices.size()) continue;
    tightest = cell;
    choices = digits;
  }
  // No empty cell was found, so the grid is full and counts as one solution.
  if (tightest < 0) return 1;

  int solutions = 0;
  for (int digit : choices) {
    grid[tightest] = digit;
    solutions += CountSolutions(grid);
  }
  return solutions;
}

TEST(SudokuMaker, GivesOneSolutionAtTheRightDifficulty) {
  for (int seed = 0; seed < 20; ++seed) {
    Random random(std::to_string(seed));
    auto regular = MakeRegular(random), hard = MakeHard(random);
    EXPECT_TRUE(CanSolve(regular.Givens, Skill::Singles)) << seed;
    EXPECT_FALSE(CanSolve(hard.Givens, Skill::Singles)) << seed;
    EXPECT_TRUE(CanSolve(hard.Givens, Skill::Pairs)) << seed;
    for (const auto& puzzle : {regular, hard}) EXPECT_EQ(CountSolutions(puzzle.Givens), 1) << seed;
  }
}

}
