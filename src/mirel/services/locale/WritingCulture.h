#pragma once
#include "mirel/services/Mirel.h"
#include "platform/text/Culture.h"

namespace Mirel {

// The player's language and country, in which dates and numbers are written. Invariant until it is set.
const Culture& WritingCulture();
void SetWritingCulture(const Culture&);

}
