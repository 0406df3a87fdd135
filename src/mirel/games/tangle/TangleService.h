/*
 * Declares the service that loads puzzles, sends finished plays and restores results for this
 * game, by filling in the steps that the shared puzzle service leaves to each game.
 */
#pragma once
#include "mirel/games/tangle/TanglePuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"
#include "wire/puzzle/Tangle.h"

namespace Mirel::Tangle {

class TangleService
    : public Puzzle::BasePuzzleService<TanglePuzzle, Wire::PlayerTanglePlayResult, Wire::PlayerTanglePlayRequest> {
public:
  explicit TangleService(const ServiceUtils&);

protected:
  bool UsesWordDictionary() const override { return true; }
  void ToDomain(const Wire::TangleModel&, TanglePuzzle&) const override;
  /* Adds the dictionary's words, without which AttemptWord can't check a word. */
  void InitializePuzzleDomain(TanglePuzzle&) override;
  Wire::PlayerTanglePlayRequest PrepareCompleteRequestData(const TanglePuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using TangleResult = TangleService::Result;

}
