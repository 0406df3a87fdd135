#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Crossword {

Play::Game CrosswordGame();
Play::Game MiniGame();

}
