#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"

namespace Mirel::Connected {

// Makes a puzzle for pictures. Each group is a list of its theme and its words.
ConnectedPuzzle SmallConnected(const std::array<std::vector<std::string>, 4>& groups);

}
