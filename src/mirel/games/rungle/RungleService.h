#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Rungle {

class RungleService : public Puzzle::PuzzleService {
public:
  explicit RungleService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Rungle) {}
};

}
