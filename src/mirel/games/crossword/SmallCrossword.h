#pragma once
#include "mirel/games/crossword/CrosswordPuzzle.h"

namespace Mirel::Crossword {

// An empty crossword without clues, from the rows of its solution; '#' is a block. For pictures of the game.
CrosswordPuzzle SmallCrossword(const std::vector<std::string>& rows);

}
