#pragma once
#include <vector>

#include "platform/text/Letters.h"
#include "server/Server.h"
#include "server/puzzles/Random.h"

namespace Server::Search {

// A cell, or the step from one cell to the next. X counts to the right, Y down.
struct Point {
  bool operator==(const Point&) const = default;

  int X = 0;
  int Y = 0;
};

// In the first four directions words are read forwards, in the others backwards.
inline constexpr Point Directions[] = {{1, 0}, {0, 1}, {1, 1}, {1, -1}, {-1, 0}, {0, -1}, {-1, -1}, {-1, 1}};

struct Run {
  Point operator[](int place) const { return {First.X + place * Step.X, First.Y + place * Step.Y}; }
  Point Last() const { return (*this)[Length - 1]; }
  bool Covers(Point) const;

  Point First;
  Point Step;
  int Length = 0;
};

struct HiddenWord {
  Letters Word;
  Search::Run Run;
};

class Grid {
public:
  explicit Grid(int size) : Size(size), cells_(size * size, Empty) {}

  // Hides the word in this direction, often across another word. Returns false if there is no room.
  bool Hide(const Letters& word, Point step, Random&);
  // Fills the empty cells with letters of the hidden words, so that these don't stand out.
  void Fill(Random&);
  // True if the word can be read somewhere in the grid, except where it is part of one hidden word.
  bool SpellsByAccident(const Letters& word) const;

  int WordsAlong(Point step) const;
  char32_t At(Point cell) const { return cells_[cell.Y * Size + cell.X]; }

  int Size;
  std::vector<HiddenWord> Words;

private:
  static constexpr char32_t Empty = 0;

  bool Holds(Point) const;
  bool Reads(const Letters& word, Run) const;
  bool Fits(const Letters& word, Run) const;
  bool Crosses(Run) const;

  std::u32string cells_;
};

}
