/*
 * Fixes the puzzle type to MiniCrossword and leaves everything else to PuzzleService.
 */
#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Crossword {

class CrosswordMiniService : public Puzzle::PuzzleService {
public:
  explicit CrosswordMiniService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::MiniCrossword) {}
};

}
