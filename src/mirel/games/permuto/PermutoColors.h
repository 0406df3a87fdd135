#pragma once
#include "mirel/games/permuto/PermutoPuzzle.h"

namespace Mirel::Permuto {

// The names of the colours of one puzzle.
struct PermutoColors {
  explicit PermutoColors(PermutoColor = PermutoColor::DeepLilac);

  std::string Fill, Lip, Edge, Wash;
};

}
