#pragma once
#include "drive/Play.h"

namespace Drive {

// The bad move of games that can't be lost in any other way.
void GiveUp(Play&, Node& scene);

}
