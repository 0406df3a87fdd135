#pragma once
#include "mirel/games/search/SearchPuzzle.h"

namespace Mirel::Search {

// A puzzle that is written out by hand, in plain letters. Each word must stand somewhere in the rows.
SearchPuzzle SamplePuzzle(std::string theme, const std::vector<std::string>& rows,
                          const std::vector<std::string>& words);

// Finds the word of that number, as a player would.
void FindWord(SearchPuzzle&, int index);

}
