#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Node.h"

namespace Mirel::Debug {

class DebugService;

// Adds buttons to win, lose and guess to a puzzle's screen, and an inspector of its states. Does nothing for other
// scenes.
void AddPuzzleTools(Node& scene, DebugService&);

}
