#pragma once
#include "mirel/play/Game.h"

namespace Mirel::Password {

Play::Game PasswordGame();

}
