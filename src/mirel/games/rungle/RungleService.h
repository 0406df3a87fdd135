/*
 * Declares what the ladder game adds to the shared puzzle service: how a puzzle is built, given
 * its mode, saved and reported.
 */
#pragma once
#include "mirel/games/rungle/RunglePuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Rungle {

class RungleService : public Puzzle::BasePuzzleService<RunglePuzzle, Wire::PlayerRunglePlayResult> {
public:
  explicit RungleService(const ServiceUtils&);


protected:
  void ToDomain(const Wire::RungleModel&, RunglePuzzle&) const override;
  void InitializePuzzleDomain(RunglePuzzle&) override;
  bool ShouldSave(const RunglePuzzle&) override;
  Wire::PlayerRunglePlay PrepareCompleteRequestData(const RunglePuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;

private:
  /* True if wrong letters are limited in this puzzle, false if it is played against the clock. */
  bool CountsMistakes(const BasePuzzle&);
};

using RungleResult = RungleService::Result;

}
