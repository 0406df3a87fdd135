#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Connected {

struct ConnectedPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Connected.ConnectedPuzzle";

  PuzzleType Type() const override { return PuzzleType::Connected; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(ConnectedPuzzle, (BasePuzzle), ())

}
