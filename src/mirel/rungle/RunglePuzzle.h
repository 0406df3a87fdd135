/*
 * Gives this game its own puzzle type and StoreName, adding no fields to BasePuzzle.
 */
#pragma once
#include "mirel/puzzle/BasePuzzle.h"

namespace Mirel::Rungle {

struct RunglePuzzle : Puzzle::BasePuzzle {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.RunglePuzzle.RunglePuzzle";
};
BOOST_DESCRIBE_STRUCT(RunglePuzzle, (Puzzle::BasePuzzle), ())

}
