#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Connected {

class ConnectedService : public Puzzle::PuzzleService {
public:
  explicit ConnectedService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Connected) {}
};

}
