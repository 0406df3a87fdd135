/*
 * Binds the general puzzle service to the Hashtag type and changes no behavior.
 */
#pragma once
#include "mirel/puzzle/PuzzleService.h"

namespace Mirel::Hashtag {

class HashtagService : public Puzzle::PuzzleService {
public:
  explicit HashtagService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Hashtag) {}
};

}
