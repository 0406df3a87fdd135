#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/puzzle/PuzzleType.h"

namespace Mirel::Puzzle {

// Brings the puzzles of one game, and keeps those that were begun.
class PuzzleService : public BaseService, public IBootable {
public:
  const Wire::PuzzleType Type;

protected:
  PuzzleService(const ServiceUtils& utils, Wire::PuzzleType type) : BaseService(utils), Type(type) {}
};

}
