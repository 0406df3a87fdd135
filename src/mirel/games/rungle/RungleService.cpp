/*
 * Builds ladders from the server's data, chooses their mode and turns a played puzzle into the
 * request that reports it. CountsMistakes is the test behind both the choice of mode and the
 * question of saving, so the two agree.
 */
#include "mirel/games/rungle/RungleService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Rungle {

RungleService::RungleService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Rungle, Wire::MirelApiEndpoint.Rungle) {}

bool RungleService::CountsMistakes(const BasePuzzle& puzzle) {
  return GetService<Config::ConfigService>().Config().Puzzle.RungleNew.Enabled && !puzzle.IsDailyHard();
}

// A puzzle that was begun against the clock stays a timed one, even if the mistakes mode has been switched on since.
bool RungleService::ShouldSave(const RunglePuzzle& puzzle) {
  return CountsMistakes(puzzle) && (puzzle.IsMistakesMode || !puzzle.PuzzleStarted);
}

void RungleService::ToDomain(const Wire::RungleModel& model, RunglePuzzle& puzzle) const {
  // Create throws if the data is invalid, and the exception goes on to the caller.
  puzzle.Create(model.Tamanho, model.StarterWord, model.Fases);
}

void RungleService::InitializePuzzleDomain(RunglePuzzle& puzzle) {
  auto& limits = GetService<Config::ConfigService>().Config().Puzzle.RungleNew;
  if (CountsMistakes(puzzle)) puzzle.InitMistakeMode(limits.MaxMistakes, limits.MoreMistakes);
}

Wire::PlayerRunglePlay RungleService::PrepareCompleteRequestData(const RunglePuzzle& puzzle) const {
  Wire::PlayerRunglePlay play;
  play.WordsCompleted = puzzle.WordsCompleted;
  // One skip and two hints are reported as 3 skips.
  play.Skips = puzzle.SkipAmount + puzzle.PowerUpsUsed;
  if (puzzle.IsMistakesMode) {
    play.TotalMistakes = puzzle.MaximumMistakes();
    play.MovesLeft = puzzle.MaximumMistakes() - puzzle.CurrentMistakes;
  } else {
    play.UsedHints = puzzle.UsedHints;
  }
  return play;
}

void RungleService::InitializePuzzleResult(Result& result) const {
  auto& puzzle = result.Puzzle();
  // Keeps the count within the ladder: with 5 phases, 7 becomes 5. It must be set before Vitoria()
  // is asked, which compares it with the number of phases.
  puzzle.WordsCompleted = std::clamp(result.Play.WordsCompleted, 0, puzzle.PhaseCount());
  result.Vitoria = puzzle.Vitoria();
}

}
