#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Consensus {

class ConsensusService : public Puzzle::PuzzleService {
public:
  explicit ConsensusService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Consensus) {}
};

}
