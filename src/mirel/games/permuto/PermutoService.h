#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Permuto {

class PermutoService : public Puzzle::PuzzleService {
public:
  explicit PermutoService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Permuto) {}
};

}
