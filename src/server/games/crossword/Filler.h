#pragma once
#include "server/games/crossword/Grid.h"
#include "server/games/crossword/WordIndex.h"
#include "server/puzzles/Random.h"

namespace Server::Crossword {

// The penalty of a word that must not be used.
inline constexpr int Barred = 1'000'000;

// Fills one of the patterns with words of the bank. No word comes twice, nor beside its plural or another longer form,
// and there is little glue. `penalties` has a number for each word, or is empty: the higher, the later the word is
// tried. Throws if the words are too few to fill any pattern.
Grid Fill(std::span<const Grid> patterns, const WordIndex&, std::span<const int> penalties, Random&);

}
