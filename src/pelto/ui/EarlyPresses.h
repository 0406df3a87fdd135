#pragma once
#include "pelto/Pelto.h"

namespace Platform {
class Node;
}

namespace Pelto {

// Blocks all presses for 0.3 seconds, because they were meant for what the opening window covers.
void CatchEarlyPresses(Node& canvas);

}
