#include "mirel/games/tangle/TangleService.h"

#include "mirel/services/dictionary/WordDictionaryService.h"

namespace Mirel::Tangle {

namespace {

// The server may list the starting word too, as a step that changes nothing.
std::vector<std::string> WordsOf(const std::vector<Wire::TangleEtapa>& steps) {
  std::vector<std::string> words;
  for (auto& step : steps)
    if (step.IndiceLetraTrocada >= 0) words.push_back(step.Palavra);
  return words;
}

std::vector<Wire::TangleEtapa> StepsOf(std::string from, const std::vector<std::string>& words) {
  std::vector<Wire::TangleEtapa> steps;
  for (auto& word : words) {
    steps.push_back({word, LetterChangedIndex(from, word).value_or(-1)});
    from = word;
  }
  return steps;
}

}

TangleService::TangleService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Tangle, Wire::MirelApiEndpoint.Tangle) {}

void TangleService::ToDomain(const Wire::TangleModel& model, TanglePuzzle& puzzle) const {
  puzzle.StartingWord = model.PalavraInicial;
  puzzle.FinishingWord = model.PalavraFinal;
  puzzle.OptimalPath = WordsOf(model.CaminhoOtimo);
}

void TangleService::InitializePuzzleDomain(TanglePuzzle& puzzle) {
  puzzle.AddValidWords(
      GetService<Puzzle::WordDictionaryService>().WordDictionary()->GetValidWordsBySize(puzzle.Length()));
}

Wire::PlayerTanglePlayRequest TangleService::PrepareCompleteRequestData(const TanglePuzzle& puzzle) const {
  Wire::PlayerTanglePlayRequest play;
  play.Tentativas = StepsOf(puzzle.StartingWord, puzzle.WordsAttempted);
  play.CaminhoOtimo = StepsOf(puzzle.StartingWord, puzzle.OptimalPath);
  play.PalavraInicial = puzzle.StartingWord;
  play.PalavraFinal = puzzle.FinishingWord;
  play.SolucaoOtima = puzzle.OptimalSolution();
  return play;
}

void TangleService::InitializePuzzleResult(Result& result) const {
  auto& puzzle = result.Puzzle();
  puzzle.StartingWord = result.Play.PalavraInicial;
  puzzle.FinishingWord = result.Play.PalavraFinal;
  puzzle.WordsAttempted = WordsOf(result.Play.Tentativas);
  puzzle.OptimalPath = WordsOf(result.Play.CaminhoOtimo);
  result.Vitoria = puzzle.Vitoria();
}

}
