/*
 * Declares the crossword's version of the shared puzzle service as a template, with an alias for
 * each size. The overrides are protected, so users of a service reach them only through the base
 * class.
 */
#pragma once
#include "mirel/games/crossword/CrosswordPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Crossword {

// The two crossword sizes have different endpoints and stores.
template <std::derived_from<CrosswordPuzzle> TPuzzle>
class CrosswordService : public Puzzle::BasePuzzleService<TPuzzle, Wire::PlayerCrosswordPlayResult> {
  using Base = Puzzle::BasePuzzleService<TPuzzle, Wire::PlayerCrosswordPlayResult>;

public:
  explicit CrosswordService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::CrosswordModel&, TPuzzle&) const override;
  Wire::PlayerCrosswordPlay PrepareCompleteRequestData(const TPuzzle&) const override;
  void InitializePuzzleResult(Base::Result&) const override;
};

using CrosswordTraditionalService = CrosswordService<CrosswordPuzzle>;
using CrosswordMiniService = CrosswordService<CrosswordPuzzleMini>;

// The member bodies are in the source file, which instantiates exactly these two. A further puzzle
// type needs a line both here and there, or it won't link.
extern template class CrosswordService<CrosswordPuzzle>;
extern template class CrosswordService<CrosswordPuzzleMini>;

}
