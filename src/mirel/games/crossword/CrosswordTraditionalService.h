/*
 * Fixes the puzzle type to RegularCrossword and leaves everything else to PuzzleService.
 */
#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Crossword {

class CrosswordTraditionalService : public Puzzle::PuzzleService {
public:
  explicit CrosswordTraditionalService(const ServiceUtils& utils)
      : PuzzleService(utils, Wire::PuzzleType::RegularCrossword) {}
};

}
