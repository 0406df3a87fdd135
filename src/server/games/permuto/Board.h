#pragma once
#include <array>

#include "server/content/Answers.h"
#include "server/puzzles/Random.h"
#include "wire/puzzle/Permuto.h"

namespace Server::Permuto {

// A board of crossing words, like a crossword. All words are connected, and letters that touch belong to one word.
class Board {
public:
  static constexpr int MaxSide = 8;

  explicit Board(const Answer& first);

  // Adds the word where it crosses the most words and enlarges the board the least. Does nothing if it fits nowhere.
  void Add(const Answer&, Random&);

  int WordCount() const { return int(words_.size()); }
  int LetterCount() const;  // the sum of the lengths of all words
  int Area() const { return bounds_.Width() * bounds_.Height(); }
  // Counts rows from the top and columns from the left, beginning with 0.
  std::vector<Wire::PermutoWordModel> Describe() const;

private:
  struct Place {
    Place Moved(int along, int aside = 0) const;

    int X = 0, Y = 0;
    bool IsAcross = true;
  };
  struct Bounds {
    Bounds With(Place, int length) const;
    int Width() const { return Right - Left + 1; }
    int Height() const { return Bottom - Top + 1; }

    int Left = 0, Top = 0, Right = 0, Bottom = 0;
  };

  // The first word starts in the middle, so that the board can grow to any side.
  static constexpr int Middle = MaxSide, Side = 2 * MaxSide + 1;

  char32_t At(Place place) const { return cells_[place.Y][place.X]; }
  std::optional<int> Rate(const Letters&, Place) const;
  void Lay(const Answer&, Place);

  std::array<std::array<char32_t, Side>, Side> cells_{};
  Bounds bounds_{Middle, Middle, Middle, Middle};
  std::vector<std::pair<const Answer*, Place>> words_;  // the answers outlive the board
};

Wire::PermutoWordModel DescribeWord(const Answer&, Wire::PositionModel);

}
