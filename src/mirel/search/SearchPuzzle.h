/*
 * Gives the search game a puzzle type of its own, which adds only a store name to the base puzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Search {

struct SearchPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Search.SearchPuzzle";
};
BOOST_DESCRIBE_STRUCT(SearchPuzzle, (Puzzle::BasePuzzle), ())

}
