#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Permuto {

struct PermutoPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Permuto.PermutoPuzzle";

  PuzzleType Type() const override { return PuzzleType::Permuto; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(PermutoPuzzle, (BasePuzzle), ())

}
