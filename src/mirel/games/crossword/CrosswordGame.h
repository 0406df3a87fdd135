#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Crossword {

Play::Game TraditionalGame();
Play::Game MiniGame();

}
