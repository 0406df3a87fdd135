/*
 * Converts puzzles between the server's models and TanglePuzzle. Going in, the words are taken
 * from the models and StepsOver works out changes and letter states anew; going out, each step is
 * reduced to its word and changed index.
 */
#include "mirel/games/tangle/TangleService.h"

#include "mirel/services/dictionary/WordDictionaryService.h"

namespace Mirel::Tangle {

namespace {

// The server may send the starting word as a first step, which is left out.
std::vector<std::string> WordsOf(const std::vector<Wire::TangleEtapa>& steps) {
  std::vector<std::string> words;
  for (auto& step : steps)
    if (step.IndiceLetraTrocada >= 0) words.push_back(step.Palavra);
  return words;
}

// Letter states aren't sent, since StepsOver can rebuild them from the words.
std::vector<Wire::TangleEtapa> ToModels(const std::vector<TangleAttempt>& steps) {
  std::vector<Wire::TangleEtapa> models;
  for (auto& step : steps) models.push_back({step.Word, step.LetterChangedIndex});
  return models;
}

}

TangleService::TangleService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Tangle, Wire::MirelApiEndpoint.Tangle) {}

void TangleService::ToDomain(const Wire::TangleModel& model, TanglePuzzle& puzzle) const {
  puzzle.StartingWord = model.PalavraInicial;
  puzzle.FinishingWord = model.PalavraFinal;
  // StepsOver reads the starting and finishing words, so they are assigned above it.
  puzzle.OptimalPath = puzzle.StepsOver(WordsOf(model.CaminhoOtimo));
}

void TangleService::InitializePuzzleDomain(TanglePuzzle& puzzle) {
  puzzle.AddValidWords(
      GetService<Puzzle::WordDictionaryService>().WordDictionary()->GetValidWordsBySize(puzzle.Length()));
}

Wire::PlayerTanglePlayRequest TangleService::PrepareCompleteRequestData(const TanglePuzzle& puzzle) const {
  Wire::PlayerTanglePlayRequest play;
  play.Tentativas = ToModels(puzzle.WordsAttempted);
  play.CaminhoOtimo = ToModels(puzzle.OptimalPath);
  play.PalavraInicial = puzzle.StartingWord;
  play.PalavraFinal = puzzle.FinishingWord;
  play.SolucaoOtima = puzzle.OptimalSolution();
  return play;
}

void TangleService::InitializePuzzleResult(Result& result) const {
  auto& puzzle = result.Puzzle();
  puzzle.StartingWord = result.Play.PalavraInicial;
  puzzle.FinishingWord = result.Play.PalavraFinal;
  puzzle.WordsAttempted = puzzle.StepsOver(WordsOf(result.Play.Tentativas));
  puzzle.OptimalPath = puzzle.StepsOver(WordsOf(result.Play.CaminhoOtimo));
  // Worked out from the rebuilt attempts, so it has to follow them: the last attempted word must
  // be the finishing word, and the player must not have given up.
  result.Vitoria = puzzle.Vitoria();
}

}
