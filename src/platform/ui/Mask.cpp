/*
 * Clips drawing to the node's area, with the corners rounded by Radius.
 */
#include "platform/ui/Mask.h"

#include "platform/scene/Drawing.h"

namespace Platform {

void Mask::Open(Drawing& drawing) { drawing.Clip(drawing.ToPixels(Owner()), Place().Area(), Radius); }

}
