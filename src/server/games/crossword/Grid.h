#pragma once
#include <optional>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server::Crossword {

struct Entry {
  int FirstCell = 0;
  int Step = 0;  // the distance between two cells of the word: 1 across, and the grid's size down
  int Length = 0;

  int Cell(int position) const { return FirstCell + position * Step; }
  bool IsAcross() const { return Step == 1; }
};

// A square of blocks and letters. In a pattern all letters are still open.
struct Grid {
  static constexpr char32_t Block = '#', Open = '.';

  // Reads the rows, which are separated by blanks: "#CAT. ...". Returns nothing if they don't form a square.
  static std::optional<Grid> Parse(std::string_view);
  std::string ToString() const;

  std::vector<Entry> Entries() const;  // the entries across, then those down, each in reading order
  std::u32string WordAt(const Entry&) const;
  Grid Pattern() const;

  int Size = 0;
  std::u32string Cells;  // all cells, row by row
};

}
