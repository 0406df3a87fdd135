#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Tangle {

class TangleService : public Puzzle::PuzzleService {
public:
  explicit TangleService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Tangle) {}
};

}
