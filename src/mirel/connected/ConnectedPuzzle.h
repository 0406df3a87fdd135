/*
 * Gives this game's puzzles a type and a StoreName of their own on top of BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Connected {

struct ConnectedPuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Connected.ConnectedPuzzle";
};
BOOST_DESCRIBE_STRUCT(ConnectedPuzzle, (Puzzle::BasePuzzle), ())

}
