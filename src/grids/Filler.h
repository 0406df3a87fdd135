#pragma once
#include "grids/WordIndex.h"
#include "server/games/crossword/Grid.h"
#include "server/puzzles/Random.h"

namespace Grids {

// The penalty of a word that must not be used.
inline constexpr int Barred = 1'000'000;

// No word is used twice or together with another form of it. `penalties` has a number for each word, or is empty. Words
// with a high penalty are tried last. Returns nothing if no attempt succeeds.
std::optional<Grid> Fill(std::span<const Grid> patterns, const WordIndex&, std::span<const int> penalties, int attempts,
                         Random&);

}
