#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Crossword {

struct CrosswordPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzle";

  PuzzleType Type() const override { return PuzzleType::RegularCrossword; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzle, (BasePuzzle), ())

struct CrosswordPuzzleMini : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzleMini";

  PuzzleType Type() const override { return PuzzleType::MiniCrossword; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzleMini, (BasePuzzle), ())

}
