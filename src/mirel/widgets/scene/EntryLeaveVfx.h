#pragma once
#include "mirel/widgets/scene/SceneFadeVfx.h"

namespace Mirel {

// Fades a full screen in, and out twice as fast. It must be on the node that contains the whole screen.
class EntryLeaveVfx : public SceneFadeVfx {
public:
  EntryLeaveVfx() { ExitSeconds = 0.15f; }
};

}
