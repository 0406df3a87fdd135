#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::SecretWord {

struct SecretWordPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.SecretWord.SecretWordPuzzle";

  PuzzleType Type() const override { return PuzzleType::SecretWord; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(SecretWordPuzzle, (BasePuzzle), ())

}
