#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Rungle {

struct RunglePuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.RunglePuzzle.RunglePuzzle";

  PuzzleType Type() const override { return PuzzleType::Rungle; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(RunglePuzzle, (BasePuzzle), ())

}
