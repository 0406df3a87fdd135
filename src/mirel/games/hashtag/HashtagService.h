#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Hashtag {

class HashtagService : public Puzzle::PuzzleService {
public:
  explicit HashtagService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Hashtag) {}
};

}
