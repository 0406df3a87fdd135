#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Cryptogram {

struct CryptogramPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CryptogramPuzzle.CryptogramPuzzle";

  PuzzleType Type() const override { return PuzzleType::Cryptogram; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(CryptogramPuzzle, (BasePuzzle), ())

}
