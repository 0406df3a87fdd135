#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::SecretWord {

class SecretWordService : public Puzzle::PuzzleService {
public:
  explicit SecretWordService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::SecretWord) {}
};

}
