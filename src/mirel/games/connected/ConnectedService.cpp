/*
 * Supplies the Connected parts of the puzzle service: the limits of a new game, the data sent when
 * it is completed, and the outcome of a result.
 */
#include "mirel/games/connected/ConnectedService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Connected {

ConnectedService::ConnectedService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Connected, Wire::MirelApiEndpoint.Connected) {}

void ConnectedService::InitializePuzzleDomain(ConnectedPuzzle& puzzle) {
  auto& config = GetService<Config::ConfigService>().Config().Puzzle;
  auto& limits = puzzle.IsDailyHard() ? config.ConnectedHard : config.Connected;
  puzzle.InitPuzzle(limits.MaxMoves, limits.MoreMoves);
}

Wire::PlayerConnectedPlay ConnectedService::PrepareCompleteRequestData(const ConnectedPuzzle& puzzle) const {
  Wire::PlayerConnectedPlay play;
  play.Moves = puzzle.AttemptHistory();
  return play;
}

void ConnectedService::InitializePuzzleResult(Result& result) const {
  auto& puzzle = result.Puzzle();
  // A puzzle that is already initialised keeps its state; otherwise the recorded moves rebuild it,
  // which must happen before Vitoria is read.
  if (!puzzle.Initialized) puzzle.InitResult(result.Play.Moves);
  result.Vitoria = puzzle.Vitoria();
}

}
