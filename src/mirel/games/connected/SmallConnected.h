#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"

namespace Mirel::Connected {

// A puzzle for pictures, ready for play with four mistakes. Words 0 to 3 are breads, 4 to 7 parts of a boat, 8 to 11
// card games, and 12 to 15 go before "light".
ConnectedPuzzle SmallConnected();

}
