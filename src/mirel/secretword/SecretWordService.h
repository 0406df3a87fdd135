/*
 * Binds the general puzzle service to the secret word type; all else is inherited.
 */
#pragma once
#include "mirel/puzzle/PuzzleService.h"

namespace Mirel::SecretWord {

class SecretWordService : public Puzzle::PuzzleService {
public:
  explicit SecretWordService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::SecretWord) {}
};

}
