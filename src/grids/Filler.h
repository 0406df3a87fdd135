#pragma once
#include "grids/WordIndex.h"
#include "server/games/crossword/Grid.h"
#include "server/puzzles/Random.h"

namespace Grids {

// The penalty of a word that must not be used.
inline constexpr int Barred = 1'000'000;

// Fills one of the patterns with words of the bank. No word comes twice, nor beside another form of it,
// and there is little glue. `penalties` has a number for each word, or is empty: the higher, the later the word is
// tried. None if no attempt succeeds, each with a pattern picked anew.
std::optional<Grid> Fill(std::span<const Grid> patterns, const WordIndex&, std::span<const int> penalties, int attempts,
                         Random&);

}
