#pragma once
#include "mirel/games/password/PasswordPuzzle.h"

namespace Mirel::Play {
class KeyboardController;
}

namespace Mirel::Password {

// Gives each key the colour of what the player knows about its letter.
void UpdateKeyBoardLetters(Play::KeyboardController&, const PasswordPuzzle&);

}
