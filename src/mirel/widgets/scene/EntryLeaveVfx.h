#pragma once
#include "mirel/widgets/scene/SceneFadeVfx.h"

namespace Mirel {

// Must be on the node that contains the whole screen.
class EntryLeaveVfx : public SceneFadeVfx {
public:
  EntryLeaveVfx() { ExitSeconds = 0.15f; }
};

}
