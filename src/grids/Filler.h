#pragma once
#include "grids/WordIndex.h"
#include "server/games/crossword/Grid.h"
#include "server/puzzles/Random.h"

namespace Grids {

// The penalty of a word that must not be used.
inline constexpr int Barred = 1'000'000;

// Fills one of the patterns with words of the bank. No word is used twice, or together with another form of it, and few
// words are glue. `penalties` has a number for each word, or is empty. Words with a high penalty are tried last. Each
// attempt picks a new pattern. Returns nothing if none succeeds.
std::optional<Grid> Fill(std::span<const Grid> patterns, const WordIndex&, std::span<const int> penalties, int attempts,
                         Random&);

}
