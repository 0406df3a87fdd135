#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Cryptogram {

Play::Game CryptogramGame();

}
