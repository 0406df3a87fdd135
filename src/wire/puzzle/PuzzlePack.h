/*
 * Describes an order for several crosswords at once, as a quantity for each difficulty, and the
 * pack of crosswords that answers it.
 */
#pragma once
#include "wire/puzzle/Crossword.h"

namespace Wire {

struct PuzzleRequestData {
  CrosswordDifficulty Difficulty{};
  int Quantity = 0;
};
RECORD(PuzzleRequestData, Difficulty, Quantity)

struct PuzzleGetPackData {
  std::vector<PuzzleRequestData> PuzzleRequests;

  std::string ToString() const;  // has a line such as "Easy -> 3" for each request
};
RECORD(PuzzleGetPackData, PuzzleRequests)

struct PuzzleGetPackModel {
  std::vector<CrosswordModel> Puzzles;
};
RECORD(PuzzleGetPackModel, Puzzles)

}
