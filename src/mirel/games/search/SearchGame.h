#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Search {

Play::Game SearchGame();

}
