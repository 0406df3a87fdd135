#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Cryptogram {

class CryptogramService : public Puzzle::PuzzleService {
public:
  explicit CryptogramService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Cryptogram) {}
};

}
