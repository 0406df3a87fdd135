/*
 * Ties the shared PuzzleService to the Cryptogram type and adds nothing else.
 */
#pragma once
#include "mirel/puzzle/PuzzleService.h"

namespace Mirel::Cryptogram {

class CryptogramService : public Puzzle::PuzzleService {
public:
  explicit CryptogramService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Cryptogram) {}
};

}
