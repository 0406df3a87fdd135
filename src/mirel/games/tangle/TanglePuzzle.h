#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Tangle {

struct TanglePuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Tangle.TanglePuzzle";

  PuzzleType Type() const override { return PuzzleType::Tangle; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(TanglePuzzle, (BasePuzzle), ())

}
