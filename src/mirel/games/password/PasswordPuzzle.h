#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"

namespace Mirel::Password {

struct PasswordPuzzle : BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Password.PasswordPuzzle";

  PuzzleType Type() const override { return PuzzleType::Password; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 0; }
};
BOOST_DESCRIBE_STRUCT(PasswordPuzzle, (BasePuzzle), ())

}
