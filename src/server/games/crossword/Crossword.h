#pragma once
#include "server/puzzles/Game.h"

namespace Server::Crossword {

// A language's `Recipe` says how large the crosswords are.
Game Traditional();
Game Mini();

}
