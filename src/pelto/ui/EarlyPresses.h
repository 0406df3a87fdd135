#pragma once
#include "pelto/Pelto.h"

namespace Platform {
class Node;
}

namespace Pelto {

// What opens may come under a hand that is already on its way to something else. For its first second nothing on this
// canvas or panel can be pressed.
void CatchEarlyPresses(Node&, double seconds = 1);

}
