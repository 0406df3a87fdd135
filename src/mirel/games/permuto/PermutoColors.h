#pragma once
#include "mirel/games/permuto/PermutoPuzzle.h"

namespace Mirel::Permuto {

// The names of the colours in which one puzzle is painted.
struct PermutoColors {
  explicit PermutoColors(PermutoColor = PermutoColor::DeepLilac);

  std::string Fill, Lip, Edge, Wash;
};

}
