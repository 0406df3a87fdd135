#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Consensus {

struct ConsensusPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Consensus.ConsensusPuzzle";

  PuzzleType Type() const override { return PuzzleType::Consensus; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(ConsensusPuzzle, (BasePuzzle), ())

}
