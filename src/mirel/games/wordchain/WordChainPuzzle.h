#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::WordChain {

struct WordChainPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordChain.WordChainPuzzle";

  PuzzleType Type() const override { return PuzzleType::WordChain; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(WordChainPuzzle, (BasePuzzle), ())

}
