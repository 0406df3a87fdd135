/*
 * Sets this game's puzzles apart by type and StoreName; their data is that of BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Consensus {

struct ConsensusPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Consensus.ConsensusPuzzle";
};
BOOST_DESCRIBE_STRUCT(ConsensusPuzzle, (Puzzle::BasePuzzle), ())

}
