#pragma once
#include <cstdint>
#include <filesystem>

#include "server/games/crossword/Pack.h"

namespace Server::Crossword {

// A clue rests for a month if the word has another one. Hard puzzles take the trickiest clues, others the easiest.
class ClueTurns {
public:
  explicit ClueTurns(const std::filesystem::path& languageFolder);

  using Numbers = std::vector<std::uint8_t>;  // the numbers of the clues, in the order of the grid's entries
  const Numbers& On(int day, Kind kind) const { return days_[day % days_.size()][int(kind)]; }

private:
  std::vector<std::array<Numbers, KindCount>> days_;
};

}
