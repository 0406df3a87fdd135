#pragma once
#include "pelto/Pelto.h"

namespace Platform {
class Node;
}

namespace Pelto {

// Blocks all presses for 0.3 seconds, because they were meant for what the opening window covers.
void CatchEarlyPresses(Node& canvas);

// Lets presses through the canvas of a window that is fading out. Only the place of the latest press stays blocked
// until 0.3 seconds after it, because a double press was meant for the window.
void LetPressesThrough(Node& canvas);

}
