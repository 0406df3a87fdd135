/*
 * Declares the service that opens, stores and completes these puzzles. The base class drives the
 * overridden steps, and the private part takes care of the word list, which is stored apart from
 * the puzzle.
 */
#pragma once
#include "mirel/games/secretword/SecretWordPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::SecretWord {

// A puzzle keeps the word list with which it was begun, so that its distances stay right.
class SecretWordService : public Puzzle::BasePuzzleService<SecretWordPuzzle, Wire::PlayerSecretWordPlayResult,
                                                           Wire::PlayerSecretWordPlayRequest> {
public:
  explicit SecretWordService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::SecretWordModel&, SecretWordPuzzle&) const override;
  Task<> DoPostOpen(std::shared_ptr<SecretWordPuzzle>, const Wire::SecretWordModel&) override;
  void InitializePuzzleDomain(SecretWordPuzzle&) override;
  Wire::PlayerSecretWordPlayRequest PrepareCompleteRequestData(const SecretWordPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
  void DoPostComplete(const SecretWordPuzzle&) override;

  // The function is copied into the background work, so whatever it captures must live until that
  // has run.
  Task<> ChangeStore(std::function<void(Session&)>) const;  // runs on another thread

private:
  // Expects the category to be set up in the puzzle already, so that both carry the same Id.
  Task<> KeepCategory(std::shared_ptr<SecretWordPuzzle>, std::shared_ptr<SecretWordCategory>) const;
};

using SecretWordResult = SecretWordService::Result;

}
