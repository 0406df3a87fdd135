#pragma once
#include "mirel/widgets/scene/SceneFadeVfx.h"

namespace Mirel {

// The fade of a full screen, which leaves twice as fast as it comes. It belongs on the node that holds all the content.
class EntryLeaveVfx : public SceneFadeVfx {
public:
  EntryLeaveVfx() { ExitSeconds = 0.15f; }
};

}
