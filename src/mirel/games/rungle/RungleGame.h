#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Rungle {

Play::Game RungleGame();

}
