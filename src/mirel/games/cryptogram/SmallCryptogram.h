#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzle.h"

namespace Mirel::Cryptogram {

// In a sketch such as "Go o#n." capital letters are filled, small letters are empty, and # locks the next letter.
CryptogramPuzzle SmallCryptogram(std::string_view sketch, bool autoFill = true);

}
