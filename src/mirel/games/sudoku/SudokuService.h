#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Sudoku {

class SudokuService : public Puzzle::PuzzleService {
public:
  explicit SudokuService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Sudoku) {}
};

}
