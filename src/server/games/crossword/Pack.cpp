/*
 * Reads and writes the finished grids as text, one line a day. The columns follow the order of
 * `Kind`, whose values serve as indexes.
 */
#include "server/games/crossword/Pack.h"

#include "server/content/ContentFile.h"

namespace Server::Crossword {

Pack::Pack(const std::filesystem::path& languageFolder) {
  ContentFile file(languageFolder / FileName);
  for (auto& line : file.Lines) {
    if (line.Fields.size() != KindCount) file.Fail(line, fmt::format("a day has {} grids", KindCount));
    std::ranges::move(line.Fields, Days.emplace_back().begin());
  }
}

// The day wraps around at the end of the pack. A grid that is empty or not square makes `value`
// throw.
Grid Pack::On(int day, Kind kind) const { return Grid::Parse(Days.at(day % Days.size())[int(kind)]).value(); }

std::string Pack::ToString() const {
  std::string text =
      "// Written by the program \"crosswords\". One day a line: mini | hard mini | regular | hard; and one puzzle of "
      "each unlimited series: mini | regular\n";
  for (const auto& grids : Days) text += fmt::format("{}\n", fmt::join(grids, " | "));
  return text;
}

}
