#pragma once
#include <array>
#include <filesystem>

#include "server/calendar/Day.h"
#include "server/games/crossword/Recipe.h"

namespace Server::Crossword {

// The daily grids of a language, made ahead: "crosswords.txt" has one line a day. A word must rest between its uses, so
// each day depends on the days before, and making one on demand would mean making them all. The last day is followed by
// the first, so every date has its grids.
struct Pack {
  static constexpr auto FileName = "crosswords.txt";

  Pack() = default;
  explicit Pack(const std::filesystem::path& languageFolder);

  Grid On(Day, Kind) const;
  std::string ToString() const;

  std::vector<std::array<std::string, KindCount>> Days;  // as `Grid::Parse` reads them; empty if still to be made
};

}
