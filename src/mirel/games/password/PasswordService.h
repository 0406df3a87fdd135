#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Password {

class PasswordService : public Puzzle::PuzzleService {
public:
  explicit PasswordService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Password) {}
};

}
