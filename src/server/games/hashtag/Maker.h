#pragma once
#include <array>

#include "server/content/Answers.h"
#include "server/puzzles/Random.h"

namespace Server::Hashtag {

constexpr int Size = 5;

// A row or column that holds a word: the second and the fourth of each.
struct Line {
  int CellOf(int place) const { return IsRow ? Index * Size + place : place * Size + Index; }

  bool IsRow = false;
  int Index = 0;
};
constexpr Line Lines[] = {{true, 1}, {true, 3}, {false, 1}, {false, 3}};

struct Board {
  bool operator==(const Board&) const = default;
  Letters WordOn(Line) const;

  std::array<char32_t, std::size_t{Size} * Size> Cells{};  // row by row; 0 for cells without a word
};

// The board has `first` in the upper row. No swap of two of its letters gives four other `known` words.
std::optional<Board> Cross(const Letters& first, std::span<const Answer> words,
                           const std::unordered_set<Letters>& known, Random&);

// Returns a board that can be solved with `swaps` swaps. At most two letters of each word are in their right places.
Board Scramble(const Board& solution, int swaps, Random&);

// True if `start` would have the same colors with another solution of `known` words.
bool HasRival(const Board& start, const Board& solution, const std::unordered_set<Letters>& known);

}
