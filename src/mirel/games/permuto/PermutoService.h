/*
 * Fits Permuto into the shared puzzle service by overriding its conversion steps, while the base
 * class holds the rest of the service.
 */
#pragma once
#include "mirel/games/permuto/PermutoPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"
#include "wire/puzzle/Permuto.h"

namespace Mirel::Permuto {

class PermutoService : public Puzzle::BasePuzzleService<PermutoPuzzle, Wire::PlayerPermutoPlayResult> {
public:
  explicit PermutoService(const ServiceUtils&);

protected:
  /* PermutoValidateInputState passes the puzzle dictionary to AttemptWord(), so this game asks for
     one. */
  bool UsesWordDictionary() const override { return true; }
  void ToDomain(const Wire::PermutoModel&, PermutoPuzzle&) const override;
  Wire::PlayerPermutoPlay PrepareCompleteRequestData(const PermutoPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using PermutoResult = PermutoService::Result;

}
