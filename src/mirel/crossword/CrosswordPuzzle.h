/*
 * Keeps full and mini crosswords apart as two types with different StoreNames, though both have
 * just the fields of BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Crossword {

struct CrosswordPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzle";
};
/* The last list is empty because the struct adds no members; a new one must be named there to be
   described. */
BOOST_DESCRIBE_STRUCT(CrosswordPuzzle, (Puzzle::BasePuzzle), ())

struct CrosswordPuzzleMini : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzleMini";
};
BOOST_DESCRIBE_STRUCT(CrosswordPuzzleMini, (Puzzle::BasePuzzle), ())

}
