#pragma once
#include "drive/Play.h"

namespace Drive {

// The bad move of games that can only be lost by giving up.
void GiveUp(Play&, Node& scene);

}
