#pragma once
#include <cstdint>
#include <filesystem>

#include "server/games/crossword/Pack.h"

namespace Server::Crossword {

// Which clue each word of the grids gets. A clue that was used within a month rests if its word has another. Of
// those that are left, hard puzzles take the trickiest and the others the easiest.
class ClueTurns {
public:
  explicit ClueTurns(const std::filesystem::path& languageFolder);

  using Numbers = std::vector<std::uint8_t>;  // of the clues, in the order of the grid's entries
  const Numbers& On(int day, Kind kind) const { return days_[day % days_.size()][int(kind)]; }

private:
  std::vector<std::array<Numbers, KindCount>> days_;
};

}
