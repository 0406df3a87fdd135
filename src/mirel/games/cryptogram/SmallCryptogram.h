#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzle.h"

namespace Mirel::Cryptogram {

// Makes a puzzle for pictures, with three mistakes allowed. In a sketch such as "Go o#n." capital letters are filled,
// small letters are empty, and # locks the letter that follows.
CryptogramPuzzle SmallCryptogram(std::string_view sketch, bool autoFill = true);

}
