#pragma once
#include "mirel/games/crossword/CrosswordPuzzle.h"

namespace Mirel::Crossword {

// Makes an empty crossword for pictures. `rows` are the rows of its solution, in which '#' is a block.
CrosswordPuzzle SmallCrossword(const std::vector<std::string>& rows);

}
