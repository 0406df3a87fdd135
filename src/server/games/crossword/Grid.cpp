/*
 * Converts square grids from and to text and finds the entries in them. Cells are code points in
 * one string, row by row, so a step of 1 moves across and a step of `Size` moves down.
 */
#include "server/games/crossword/Grid.h"

#include "platform/text/Utf.h"

namespace Server::Crossword {

std::optional<Grid> Grid::Parse(std::string_view text) {
  // With a blank added, each row takes `Size` + 1 characters: "ab cd" becomes 6, which is 3 * 2.
  auto rows = ToCodePoints(text) + U' ';
  Grid grid{.Size = int(rows.find(' '))};
  std::size_t width = grid.Size + 1;
  if (grid.Size == 0 || rows.size() != width * grid.Size) return {};

  for (std::size_t start = 0; start < rows.size(); start += width) {
    if (rows.find(' ', start) != start + grid.Size) return {};
    grid.Cells += rows.substr(start, grid.Size);
  }
  return grid;
}

std::string Grid::ToString() const {
  std::string text;
  for (int row = 0; row < Size; ++row) {
    if (row > 0) text += ' ';
    text += ToUtf8(std::u32string_view(Cells).substr(std::size_t(row) * Size, Size));
  }
  return text;
}

std::vector<Entry> Grid::Entries() const {
  std::vector<Entry> entries;
  for (int step : {1, Size})
    for (int cell = 0; cell < Size * Size; ++cell) {
      int cellsBefore = step == 1 ? cell % Size : cell / Size;
      // An entry starts only at the edge or after a block. If the cell is itself a block, the
      // length stays 0 and nothing is added.
      if (cellsBefore > 0 && Cells[cell - step] != Block) continue;

      Entry entry{.FirstCell = cell, .Step = step};
      while (cellsBefore + entry.Length < Size && Cells[entry.Cell(entry.Length)] != Block) ++entry.Length;
      if (entry.Length > 0) entries.push_back(entry);
    }
  return entries;
}

std::u32string Grid::WordAt(const Entry& entry) const {
  std::u32string word;
  for (int position = 0; position < entry.Length; ++position) word += Cells[entry.Cell(position)];
  return word;
}

Grid Grid::Pattern() const {
  auto pattern = *this;
  std::ranges::replace_if(pattern.Cells, [](char32_t cell) { return cell != Block; }, Open);
  return pattern;
}

}
