/*
 * Supplies the crossword's part of the shared puzzle service: which endpoints to call, how a wire
 * model becomes a puzzle, what a completion request contains and how a result is finished. One
 * template serves both sizes. Where they differ, the code asks the puzzle itself through IsMini,
 * so the template has no special case for a type.
 */
#include "mirel/games/crossword/CrosswordService.h"

namespace Mirel::Crossword {

static const Wire::PuzzleEndpoints& EndpointsOf(const CrosswordPuzzle& kind) {
  return kind.IsMini() ? Wire::MirelApiEndpoint.CrosswordMini : Wire::MirelApiEndpoint.CrosswordTradicional;
}

// The base wants the type and the endpoints before there is a puzzle to play, so default-made
// puzzles are asked for them and dropped. P must therefore answer Type and IsMini without having
// been through Init.
template <std::derived_from<CrosswordPuzzle> P>
CrosswordService<P>::CrosswordService(const ServiceUtils& utils) : Base(utils, P().Type(), EndpointsOf(P())) {}

template <std::derived_from<CrosswordPuzzle> P>
void CrosswordService<P>::ToDomain(const Wire::CrosswordModel& model, P& puzzle) const {
  puzzle.Init(model);
  // The start is the moment of this conversion in UTC, not a time taken from the model.
  puzzle.AnalyticsStatistics.StartedDateTimeOffset = DateTimeOffset(WallClock::UtcNow());
}

template <std::derived_from<CrosswordPuzzle> P>
Wire::PlayerCrosswordPlay CrosswordService<P>::PrepareCompleteRequestData(const P& puzzle) const {
  Wire::PlayerCrosswordPlay play;
  // Words and Tiles are total counts, whether or not the answers are right. Only Cifras depends on
  // correctness.
  play.Words = int(puzzle.Cifras.size());
  play.Tiles = int(puzzle.Tiles.size());
  play.Cifras = puzzle.GetCorrectCifrasId();
  play.SemValidacao = puzzle.SemValidacao();
  play.ApenasPowerUps = puzzle.ApenasPowerUps();
  return play;
}

template <std::derived_from<CrosswordPuzzle> P>
void CrosswordService<P>::InitializePuzzleResult(Base::Result& result) const {
  // Every play that wasn't given up counts as won, however much help was used.
  result.Vitoria = !result.Play.GaveUp;
  // A traditional puzzle keeps the statistic type that the result already has.
  if (result.Puzzle().IsMini()) result.Stats().StatisticType = CrosswordStatisticType::Mini;
}

template class CrosswordService<CrosswordPuzzle>;
template class CrosswordService<CrosswordPuzzleMini>;

}
