#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Permuto {

Play::Game PermutoGame();

}
