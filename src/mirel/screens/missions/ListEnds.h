#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/lists/RecyclableScrollRect.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Missions {

enum class ListEnd { Head, Foot };

// A column in the margin before or after a list's cells. It scrolls with them.
Builder AddListEnd(RecyclableScrollRect&, ListEnd);

// The margins follow what stands in them by themselves, a frame later. This does it at once.
void FitListEnds(RecyclableScrollRect&);

}
