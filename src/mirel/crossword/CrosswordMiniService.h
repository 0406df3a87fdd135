/*
 * Ties the shared PuzzleService to the MiniCrossword type and adds nothing else.
 */
#pragma once
#include "mirel/puzzle/PuzzleService.h"

namespace Mirel::Crossword {

class CrosswordMiniService : public Puzzle::PuzzleService {
public:
  explicit CrosswordMiniService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::MiniCrossword) {}
};

}
