/*
 * Defines a puzzle type that adds only a store name to its base.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::WordChain {

struct WordChainPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordChain.WordChainPuzzle";
};
BOOST_DESCRIBE_STRUCT(WordChainPuzzle, (Puzzle::BasePuzzle), ())

}
