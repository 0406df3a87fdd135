#pragma once
#include "mirel/services/Mirel.h"
#include "platform/object/Node.h"

namespace Mirel::Debug {

class DebugService;

// Does nothing for scenes that aren't puzzles.
void AddPuzzleTools(Node& scene, DebugService&);

}
