/*
 * Gives Password puzzles their own type and store name, adding no data to the base puzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Password {

struct PasswordPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Password.PasswordPuzzle";
};
BOOST_DESCRIBE_STRUCT(PasswordPuzzle, (Puzzle::BasePuzzle), ())

}
