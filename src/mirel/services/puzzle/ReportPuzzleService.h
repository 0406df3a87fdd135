#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// What players find wrong with a puzzle.
class ReportPuzzleService : public BaseService {
public:
  using BaseService::BaseService;
};

}
