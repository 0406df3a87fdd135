#pragma once
#include "server/games/sudoku/Solver.h"
#include "server/puzzles/Random.h"

namespace Server::Sudoku {

// The pattern of the given numbers looks the same when the grid is turned upside down.
struct Puzzle {
  Grid Givens{}, Solution{};
};

Puzzle MakeRegular(Random&);  // can be solved with the skill `Singles`
Puzzle MakeHard(Random&);     // needs more than `Singles`, but never a guess

}
