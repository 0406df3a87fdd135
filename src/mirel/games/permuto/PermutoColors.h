/*
 * Holds the colour names for drawing one puzzle.
 */
#pragma once
#include "mirel/games/permuto/PermutoPuzzle.h"

namespace Mirel::Permuto {

struct PermutoColors {
  explicit PermutoColors(PermutoColor = PermutoColor::DeepLilac);

  /* Fill must stay first: the others are initialised from it. */
  std::string Fill, Lip, Edge, Wash;
};

}
