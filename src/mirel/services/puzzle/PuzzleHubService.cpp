/*
 * Routes calls to the service of the right game. SetupPuzzleServices must run before any lookup,
 * because it fills the map from the registered services; until then, or for a type without a
 * service, ServiceOf throws std::out_of_range.
 */
#include "mirel/services/puzzle/PuzzleHubService.h"

#include "mirel/services/values/GameFacts.h"

namespace Mirel::Puzzle {

void PuzzleHubService::SetupPuzzleServices() {
  for (auto* service : registered_) {
    // If two services have the same type, the later one wins.
    puzzleServices_[service->Type] = service;
    service->LoadOnGoingPuzzles().Detach();  // the start doesn't wait until the puzzles are loaded
  }
}

Task<PuzzleResponse> PuzzleHubService::GetDailyPuzzle(DateTimeOffset day, PuzzleType type,
                                                      PuzzleDifficulty difficulty) const {
  return ServiceOf(type).GetDaily(day.Date(), difficulty);
}

// Progress on this device outranks the given status: Completed becomes Started if a puzzle can be
// continued here. Without such progress, Started becomes NotStarted, while other statuses pass
// unchanged. The regular and hard modes are judged separately.
Calendar::DailyPuzzleStatus PuzzleHubService::StatusHere(DateTime date, Calendar::DailyPuzzleStatus game) const {
  auto statusHere = [&](PuzzleStatus status, PuzzlePlayMode mode) {
    if (ServiceOf(game.Type).HasProgress(date, mode)) return PuzzleStatus::Started;
    return status == PuzzleStatus::Started ? PuzzleStatus::NotStarted : status;
  };
  return {.Type = game.Type,
          .DailyStatus = statusHere(game.DailyStatus, PuzzlePlayMode::DailyRegular),
          .HardModeStatus = statusHere(game.HardModeStatus, PuzzlePlayMode::DailyHard)};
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
