/*
 * Gives Permuto puzzles their own type and store name, adding no data to the base puzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Permuto {

struct PermutoPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Permuto.PermutoPuzzle";
};
BOOST_DESCRIBE_STRUCT(PermutoPuzzle, (Puzzle::BasePuzzle), ())

}
