#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Node.h"

namespace Mirel::Debug {

class DebugService;

// Gives a puzzle's screen buttons to win, lose and guess, and an inspector of its states. Other scenes get nothing.
void AddPuzzleTools(Node& scene, DebugService&);

}
