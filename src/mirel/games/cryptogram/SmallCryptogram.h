#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzle.h"

namespace Mirel::Cryptogram {

// A puzzle for pictures, ready for play with three mistakes. In the sketch a capital is filled, a small letter is not,
// and # locks the letter after it: "Go o#n."
CryptogramPuzzle SmallCryptogram(std::string_view sketch, bool autoFill = true);

}
