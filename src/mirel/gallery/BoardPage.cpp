/*
 * Adds nothing to its page, so the tab opens an empty node.
 */
#include "mirel/gallery/Gallery.h"

namespace Mirel {

void BuildBoardPage(Builder&) {}

}
