#pragma once
#include "mirel/games/search/SearchPuzzle.h"

namespace Mirel::Search {

// The rows must contain each of the words.
SearchPuzzle SamplePuzzle(std::string theme, const std::vector<std::string>& rows,
                          const std::vector<std::string>& words);
void FindWord(SearchPuzzle&, int index);

}
