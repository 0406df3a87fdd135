#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::WordChain {

class WordChainService : public Puzzle::PuzzleService {
public:
  explicit WordChainService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::WordChain) {}
};

}
