#include "mirel/services/puzzle/PuzzleHubService.h"

#include "mirel/services/values/GameFacts.h"

namespace Mirel::Puzzle {

void PuzzleHubService::SetupPuzzleServices() {
  for (auto* service : registered_) puzzleServices_[service->Type] = service;
}

Task<PuzzleResponse> PuzzleHubService::GetDailyPuzzle(DateTimeOffset day, PuzzleType type,
                                                      PuzzleDifficulty difficulty) const {
  return ServiceOf(type).GetDaily(day.Date(), difficulty);
}

Task<ResultResponse> PuzzleHubService::GetDailyResult(DateTimeOffset day, PuzzleType type,
                                                      PuzzleDifficulty difficulty) const {
  return ServiceOf(type).GetNonSpecificResult(day.Date(), difficulty);
}

Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> PuzzleHubService::GetDailyPuzzleStatistics(
    const BasePuzzle& puzzle) const {
  return ServiceOf(puzzle.Type()).GetPuzzleStatistics(puzzle);
}

TextKey PuzzleHubService::GetPuzzleTitle(PuzzleType type) { return FactsOf(type).Title; }

}
