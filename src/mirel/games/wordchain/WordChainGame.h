#pragma once
#include "mirel/play/Game.h"

namespace Mirel::WordChain {

Play::Game WordChainGame();

}
