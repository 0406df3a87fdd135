#pragma once
#include <optional>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server::Crossword {

// The cells of one word.
struct Entry {
  int FirstCell = 0;
  int Step = 0;  // from a cell to the next: 1 across, the grid's size down
  int Length = 0;

  int Cell(int position) const { return FirstCell + position * Step; }
  bool IsAcross() const { return Step == 1; }
};

// A square of blocks and letters. A pattern is a grid whose letters are all still open.
struct Grid {
  static constexpr char32_t Block = '#', Open = '.';

  // The rows with a blank between them: "#CAT. ...". Nothing unless they make a square.
  static std::optional<Grid> Parse(std::string_view);
  std::string ToString() const;

  std::vector<Entry> Entries() const;  // those across first, each kind in reading order
  std::u32string WordAt(const Entry&) const;
  Grid Pattern() const;

  int Size = 0;
  std::u32string Cells;  // row by row
};

}
