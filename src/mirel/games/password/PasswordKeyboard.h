#pragma once
#include "mirel/games/password/PasswordPuzzle.h"

namespace Mirel::Play {
class KeyboardController;
}

namespace Mirel::Password {

// Colours each key by what the player knows of its letter.
void UpdateKeyBoardLetters(Play::KeyboardController&, const PasswordPuzzle&);

}
