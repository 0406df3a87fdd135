#pragma once
#include "wire/puzzle/Crossword.h"

// Several crosswords in one answer.
namespace Wire {

struct PuzzleRequestData {
  CrosswordDifficulty Difficulty{};
  int Quantity = 0;
};
RECORD(PuzzleRequestData, Difficulty, Quantity)

struct PuzzleGetPackData {
  std::vector<PuzzleRequestData> PuzzleRequests;

  std::string ToString() const;  // "Easy -> 3", a line for each request
};
RECORD(PuzzleGetPackData, PuzzleRequests)

struct PuzzleGetPackModel {
  std::vector<CrosswordModel> Puzzles;
};
RECORD(PuzzleGetPackModel, Puzzles)

}
