#include "mirel/games/hashtag/HashtagService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/statistics/PlayerStatistics.h"

namespace Mirel::Hashtag {

HashtagService::HashtagService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Hashtag, Wire::MirelApiEndpoint.Hashtag) {}

void HashtagService::ToDomain(const Wire::HashtagModel& model, HashtagPuzzle& puzzle) const {
  puzzle.Words = ToWords(model.Respostas);
  puzzle.ScrambledWords = ToWords(model.RespostasEmbaralhadas);
  puzzle.BuildBoard();
}

void HashtagService::InitializePuzzleDomain(HashtagPuzzle& puzzle) {
  auto& config = GetService<Config::ConfigService>().Config().Puzzle;
  // Hard daily puzzles have their own limits, both for the moves at the start and for the moves
  // that can be added.
  auto& moves = puzzle.IsDailyHard() ? config.HashtagHard : config.Hashtag;
  puzzle.SetMovesConfig(moves.MaxMoves, moves.MoreMoves);
}

Wire::PlayerHashtagComplete HashtagService::PrepareCompleteRequestData(const HashtagPuzzle& puzzle) const {
  Wire::PlayerHashtagComplete play;
  play.MovimentosRestantes = puzzle.Moves();
  play.Respostas = ToModels(puzzle.Words);
  play.EstadoFinal = ToModels(puzzle.GetWordsFromCurrentBoard());
  return play;
}

void HashtagService::InitializePuzzleResult(Result& result) const {
  constexpr auto text = &Wire::HashtagWordModel::RespostaNormalizada;
  // Compares the words pair by pair, so the board must yield them in the order of the solution.
  // Lists of different lengths count as a loss.
  result.Vitoria = std::ranges::equal(result.Play.EstadoFinal, result.Play.Respostas, {}, text, text);
}

}
