#pragma once
#include "pelto/Pelto.h"

namespace Platform {
class Node;
}

namespace Pelto {

// What opens by itself may come under a hand that is already on its way to something else. For its first second nothing
// on this canvas can be pressed.
void CatchEarlyPresses(Node& canvas);

}
