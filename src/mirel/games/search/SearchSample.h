#pragma once
#include "mirel/games/search/SearchPuzzle.h"

namespace Mirel::Search {

// Makes a puzzle from rows of letters, for pictures and tests. The rows must contain each of the words.
SearchPuzzle SamplePuzzle(std::string theme, const std::vector<std::string>& rows,
                          const std::vector<std::string>& words);

// Selects the word at this index, as a player would.
void FindWord(SearchPuzzle&, int index);

}
