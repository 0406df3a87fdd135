#pragma once
#include "server/games/sudoku/Solver.h"
#include "server/puzzles/Random.h"

namespace Server::Sudoku {

// The givens look the same when the grid is turned upside down.
struct Puzzle {
  Grid Givens{}, Solution{};
};

Puzzle MakeRegular(Random&);  // singles solve it
Puzzle MakeHard(Random&);     // singles are not enough, but it needs no guess

}
