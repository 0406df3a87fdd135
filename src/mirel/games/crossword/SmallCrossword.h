#pragma once
#include "mirel/games/crossword/CrosswordPuzzle.h"

namespace Mirel::Crossword {

// Makes an empty crossword without clues, for pictures of the game. `rows` are the rows of its solution, in which '#'
// is a block.
CrosswordPuzzle SmallCrossword(const std::vector<std::string>& rows);

}
