#include "mirel/gallery/Gallery.h"

namespace Mirel {

void BuildMotionPage(Builder&) {}

}
