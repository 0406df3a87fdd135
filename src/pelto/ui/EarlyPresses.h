#pragma once
#include "pelto/Pelto.h"

namespace Platform {
class Node;
}

namespace Pelto {

// A window takes no presses while it opens: those were meant for what it covers. For 0.3 seconds nothing on its canvas
// can be pressed.
void CatchEarlyPresses(Node& canvas);

}
