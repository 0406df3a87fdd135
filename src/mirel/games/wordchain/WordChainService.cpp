/*
 * Connects the word chain game to the puzzle base service. The server's model becomes a domain
 * puzzle, the puzzle takes its settings from the configuration, and its final state becomes the
 * request for a completed play, from which the result reads victory or defeat. A play test is
 * requested here directly and then goes through the same InitializePuzzleDomain step.
 */
#include "mirel/games/wordchain/WordChainService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"

namespace Mirel::WordChain {

WordChainService::WordChainService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::WordChain, Wire::MirelApiEndpoint.WordChain) {}

Task<Puzzle::PuzzleResponse> WordChainService::GetPlayTest() {
  constexpr auto call = Wire::MirelApiEndpoint.GetPlayTestWordChain;
  auto answer = co_await Api().Post<Wire::WordChainPlayTestRecord>(call);
  if (answer.Fail()) co_return Failure(answer);
  // An answer can succeed and still carry no puzzle. That counts as a failure too, and has to be
  // caught before the dereference below.
  if (!answer.Record->Puzzle) co_return Failure(call);

  auto puzzle = NewPuzzle(*answer.Record->Puzzle, WallClock::Today(), PuzzlePlayMode::PlayTest);
  InitializePuzzleDomain(*puzzle);
  // Set after both checks, so a failed request leaves the last known number in place.
  GetService<Puzzle::PlayTestOfferService>().GamesLeft = answer.Record->Left;
  co_return Puzzle::PuzzleResponse(puzzle, answer);
}

void WordChainService::ToDomain(const Wire::WordChainModel& model, WordChainPuzzle& puzzle) const {
  for (auto& step : model.Steps) puzzle.WordsList.push_back({.W = step.Resposta, .N = step.RespostaNormalizada});
  for (auto& [first, second] : model.Expressions) puzzle.ExpressionsList.push_back({first, second});
}

void WordChainService::InitializePuzzleDomain(WordChainPuzzle& puzzle) {
  auto& config = GetService<Config::ConfigService>().Config().Puzzle;
  // Hard daily puzzles have settings of their own, and the other modes share the regular ones.
  puzzle.InitPuzzle(puzzle.IsDailyHard() ? config.WordChainHard : config.WordChain);
}

Wire::PlayerWordChainPlay WordChainService::PrepareCompleteRequestData(const WordChainPuzzle& puzzle) const {
  Wire::PlayerWordChainPlay play;
  for (auto& word : puzzle.WordsList) play.Respostas.push_back({word.W, word.Revealed});
  play.NoMistakes = puzzle.NoMistakes();
  play.OnlyPowerUps = puzzle.OnlyPowerUps;
  return play;
}

void WordChainService::InitializePuzzleResult(Result& result) const {
  // A single word that isn't solved makes this false.
  result.Vitoria = std::ranges::all_of(result.Play.Respostas, &Wire::PlayerWordChainPlayResposta::Revealed);
}

}
