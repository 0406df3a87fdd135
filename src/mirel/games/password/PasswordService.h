/*
 * Declares the service that fits the shared puzzle service to this game. The base receives the
 * puzzle, result and request types, and the overrides do the steps that depend on them.
 */
#pragma once
#include "mirel/games/password/PasswordPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"
#include "wire/puzzle/Password.h"

namespace Mirel::Password {

class PasswordService : public Puzzle::BasePuzzleService<PasswordPuzzle, Wire::PlayerPasswordPlayResult,
                                                         Wire::PlayerPasswordPlayRequest> {
public:
  explicit PasswordService(const ServiceUtils&);

protected:
  /* InitializePuzzleDomain takes its list of valid words from the dictionary. */
  bool UsesWordDictionary() const override { return true; }
  void ToDomain(const Wire::PasswordModel&, PasswordPuzzle&) const override;
  void InitializePuzzleDomain(PasswordPuzzle&) override;
  Wire::PlayerPasswordPlayRequest PrepareCompleteRequestData(const PasswordPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using PasswordResult = PasswordService::Result;

}
