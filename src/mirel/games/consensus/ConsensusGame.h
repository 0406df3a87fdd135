#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Consensus {

Play::Game ConsensusGame();

}
