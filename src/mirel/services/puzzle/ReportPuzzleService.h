#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/EventValues.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

enum class ReportPuzzleResult { Invalid, Valid, NetworkError };
using Analytics::GameModeCategory;

GameModeCategory CategoryOf(PuzzlePlayMode);

class ReportPuzzleService : public BaseService {
public:
  using BaseService::BaseService;

  // A text with fewer than three characters besides white space is Invalid and isn't sent.
  Task<ServiceResponse<ReportPuzzleResult>> SendReport(std::string feedback, Guid puzzleId, PuzzleType,
                                                       GameModeCategory, DateTime puzzleDate);
};

}
