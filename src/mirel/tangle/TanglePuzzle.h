/*
 * Gives tangle puzzles their own type and store name; the data is all in BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Tangle {

struct TanglePuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Tangle.TanglePuzzle";
};
BOOST_DESCRIBE_STRUCT(TanglePuzzle, (Puzzle::BasePuzzle), ())

}
