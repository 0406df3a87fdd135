#pragma once
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Search {

class SearchService : public Puzzle::PuzzleService {
public:
  explicit SearchService(const ServiceUtils& utils) : PuzzleService(utils, Wire::PuzzleType::Search) {}
};

}
