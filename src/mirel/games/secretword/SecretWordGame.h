#pragma once
#include "mirel/play/Game.h"

namespace Mirel::SecretWord {

Play::Game SecretWordGame();

}
