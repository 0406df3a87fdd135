/*
 * Turns the server's model into a puzzle with a word list, keeps that list in the store and
 * prepares the attempts for sending. On opening, DoPostOpen first sets up the server's list, then
 * KeepCategory replaces it by the stored list with the same Id or saves it as new. Store changes
 * run in the background, each in a session of its own.
 */
#include "mirel/games/secretword/SecretWordService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::SecretWord {

namespace {

std::shared_ptr<SecretWordCategory> CategoryOf(const Wire::SecretWordModel& model) {
  auto category = std::make_shared<SecretWordCategory>();
  // The order of the words must be kept, because distances are differences of their places.
  for (auto& word : model.Palavras) category->Words.push_back({.N = word.Rn, .W = word.R});
  for (auto& form : model.PalavrasAlternativas) category->PalvrasAlternativas.PalavrasAlternativas.push_back(form);
  return category;
}

void RemoveUnusedCategories(Session& work) {
  auto puzzles = work.GetRepository<SecretWordPuzzle>().ListAll();
  for (auto& category : work.GetRepository<SecretWordCategory>().ListAll())
    if (std::ranges::count(puzzles, category->Id, &SecretWordPuzzle::IdCategoria) == 0) work.Remove(category);
}

}

SecretWordService::SecretWordService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::SecretWord, Wire::MirelApiEndpoint.SecretWord) {}

void SecretWordService::ToDomain(const Wire::SecretWordModel& model, SecretWordPuzzle& puzzle) const {
  puzzle.Tema = model.Tema;
  puzzle.PalavraSecreta = {.N = model.PalavraSecreta.Rn, .W = model.PalavraSecreta.R};
  puzzle.Category = CategoryOf(model);  // used for results; a puzzle in play gets its category when it is opened
}

// The server's list is used for a new puzzle, and for one whose stored list is lost.
Task<> SecretWordService::DoPostOpen(std::shared_ptr<SecretWordPuzzle> puzzle, const Wire::SecretWordModel& model) {
  auto category = CategoryOf(model);
  // A puzzle already begun keeps its Id. With a new one SetupCategory would throw, and the stored
  // list wouldn't be found.
  if (puzzle->CategoriaInitialized()) category->Id = puzzle->IdCategoria;
  puzzle->SetupCategory(category);

  return KeepCategory(puzzle, category);
}

Task<> SecretWordService::KeepCategory(std::shared_ptr<SecretWordPuzzle> puzzle,
                                       std::shared_ptr<SecretWordCategory> category) const {
  co_await ChangeStore([puzzle, category](Session& work) {
    auto isItsOwn = [&](const SecretWordCategory& stored) { return stored.Id == category->Id; };
    if (auto stored = work.GetRepository<SecretWordCategory>().FirstOrDefault(isItsOwn))
      return puzzle->SetupCategory(stored);
    work.Save(category);
    // Both are saved in one session. Without the puzzle, no stored IdCategoria might name the new
    // list, and the cleanup that follows would remove it.
    work.Save(puzzle);
  });
  co_await ChangeStore(RemoveUnusedCategories);
}

Task<> SecretWordService::ChangeStore(std::function<void(Session&)> change) const {
  // Captures copies instead of the service, so the work doesn't depend on the service's lifetime,
  // even when the task is detached.
  return InBackground([database = Utils.Database, change] {
    auto work = database->CreateSession();
    change(work);
    // A failed save is only logged, so the awaiting code goes on as after a success.
    if (auto done = work.Complete(); !done) Log::Error("{}", done.error().what());
  });
}

void SecretWordService::InitializePuzzleDomain(SecretWordPuzzle& puzzle) {
  auto& config = GetService<Config::ConfigService>().Config().Puzzle;
  puzzle.InitPuzzle(puzzle.IsDailyHard() ? config.SecretWordHard : config.SecretWord);
}

Wire::PlayerSecretWordPlayRequest SecretWordService::PrepareCompleteRequestData(const SecretWordPuzzle& puzzle) const {
  Wire::PlayerSecretWordPlayRequest play;
  for (auto& result : puzzle.AttemptsResults)
    play.Attempts.push_back({result.GuessNormalized, result.Distance, result.DistanceStatus});
  return play;
}

void SecretWordService::InitializePuzzleResult(Result& result) const {
  auto& attempts = result.Play.Attempts;
  // The same rule as Victory: the last attempt decides, and no attempts means no win.
  result.Vitoria = !attempts.empty() && attempts.back().Distance == 0;
}

void SecretWordService::DoPostComplete(const SecretWordPuzzle&) { ChangeStore(RemoveUnusedCategories).Detach(); }

}
