#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Tangle {

Play::Game TangleGame();

}
