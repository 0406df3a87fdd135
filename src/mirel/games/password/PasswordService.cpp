/*
 * Converts between the server's models and the game's puzzle. Guesses travel as plain words
 * without marks, so InitializePuzzleResult has to replay them against the answer.
 */
#include "mirel/games/password/PasswordService.h"

#include "mirel/services/dictionary/WordDictionaryService.h"

namespace Mirel::Password {

PasswordService::PasswordService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Password, Wire::MirelApiEndpoint.Password) {}

void PasswordService::ToDomain(const Wire::PasswordModel& model, PasswordPuzzle& puzzle) const {
  puzzle.NormalizedWord = model.PalavraNormalizada;
  puzzle.DisplayWord = model.Palavra;
}

void PasswordService::InitializePuzzleDomain(PasswordPuzzle& puzzle) {
  puzzle.Init(GetService<Puzzle::WordDictionaryService>().WordDictionary()->GetValidWordsBySize(puzzle.Length()));
}

Wire::PlayerPasswordPlayRequest PasswordService::PrepareCompleteRequestData(const PasswordPuzzle& puzzle) const {
  Wire::PlayerPasswordPlayRequest play;
  play.Tentativas = puzzle.WordsAttempted();
  play.Palavra = puzzle.DisplayWord;
  play.PalavraNormalizada = puzzle.NormalizedWord;
  return play;
}

void PasswordService::InitializePuzzleResult(Result& result) const {
  result.Puzzle().SetAttemptsForPuzzleComplete(result.Play.Tentativas);
  // Vitoria() looks at the last guess, so it is right only after the replay above.
  result.Vitoria = result.Puzzle().Vitoria();
}

}
