/*
 * Declares the word chain's own steps of the puzzle service. The base class gets the puzzle and
 * result types as template arguments, and the overrides supply the conversions between them and
 * the wire types.
 */
#pragma once
#include "mirel/games/wordchain/WordChainPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"
#include "wire/puzzle/WordChain.h"

namespace Mirel::WordChain {

class WordChainService : public Puzzle::BasePuzzleService<WordChainPuzzle, Wire::PlayerWordChainPlayResult> {
public:
  explicit WordChainService(const ServiceUtils&);

  Task<Puzzle::PuzzleResponse> GetPlayTest() override;  // play-test puzzles are neither stored nor completed

protected:
  void ToDomain(const Wire::WordChainModel&, WordChainPuzzle&) const override;
  void InitializePuzzleDomain(WordChainPuzzle&) override;
  Wire::PlayerWordChainPlay PrepareCompleteRequestData(const WordChainPuzzle&) const override;
  // Takes the outcome from the play inside the result, so that play has to be filled in first.
  void InitializePuzzleResult(Result&) const override;
};

using WordChainResult = WordChainService::Result;

}
