#pragma once
#include "pelto/Pelto.h"

namespace Platform {
class Node;
}

namespace Pelto {

// Blocks all presses on the canvas for 0.3 seconds. A press on a window that is just opening was meant for what the
// window covers.
void CatchEarlyPresses(Node& canvas);

}
