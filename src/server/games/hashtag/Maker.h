#pragma once
#include <array>

#include "server/content/Answers.h"
#include "server/puzzles/Random.h"

namespace Server::Hashtag {

constexpr int Size = 5;

// The line of a word: the second or the fourth row or column.
struct Line {
  int CellOf(int place) const { return IsRow ? Index * Size + place : place * Size + Index; }

  bool IsRow = false;
  int Index = 0;
};
constexpr Line Lines[] = {{true, 1}, {true, 3}, {false, 1}, {false, 3}};

struct Board {
  Letters WordOn(Line) const;

  std::array<char32_t, std::size_t{Size} * Size> Cells{};  // row by row; 0 where no word lies
};

// Four of `words` that cross, `first` in the upper row. No swap of two letters makes four others of `known`.
std::optional<Board> Cross(const Letters& first, std::span<const Answer> words,
                           const std::unordered_set<Letters>& known, Random&);

// A board that `swaps` swaps put right. Each word keeps at most two of its letters in place.
Board Scramble(const Board& solution, int swaps, Random&);

}
