/*
 * Gives Hashtag puzzles their own type and store name, adding no data to the base puzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Hashtag {

struct HashtagPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Hashtag.HashtagPuzzle";
};
BOOST_DESCRIBE_STRUCT(HashtagPuzzle, (Puzzle::BasePuzzle), ())

}
