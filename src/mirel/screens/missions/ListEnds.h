#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/lists/RecyclableScrollRect.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Missions {

enum class ListEnd { Head, Foot };

// Adds a column before the first cell of a list or after the last one. It scrolls with the cells.
Builder AddListEnd(RecyclableScrollRect&, ListEnd);

// The list makes room for these columns a frame after they have changed. This function does it at once.
void FitListEnds(RecyclableScrollRect&);

}
