#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"

namespace Mirel::Connected {

// A puzzle for pictures, ready for play with four mistakes. Each group is its theme and then its words.
ConnectedPuzzle SmallConnected(const std::array<std::vector<std::string>, 4>& groups);

}
