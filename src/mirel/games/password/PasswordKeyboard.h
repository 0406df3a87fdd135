/*
 * Declares the function that colours keys from the puzzle's known letters.
 */
#pragma once
#include "mirel/games/password/PasswordPuzzle.h"

namespace Mirel::Play {
class KeyboardController;
}

namespace Mirel::Password {

void UpdateKeyBoardLetters(Play::KeyboardController&, const PasswordPuzzle&);

}
