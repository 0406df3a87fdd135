#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Connected {

Play::Game ConnectedGame();

}
