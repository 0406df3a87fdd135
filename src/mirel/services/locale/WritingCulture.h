#pragma once
#include "mirel/services/Mirel.h"
#include "platform/text/Culture.h"

namespace Mirel {

// The language and country whose rules the game follows. It is the invariant culture until they are known.
const Culture& WritingCulture();
void SetWritingCulture(const Culture&);

}
