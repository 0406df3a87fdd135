#pragma once
#include <array>
#include <filesystem>

#include "server/games/crossword/Grid.h"

namespace Server::Crossword {

// The four crosswords of a day, and those of the two unlimited series.
enum class Kind { Mini, HardMini, Regular, Hard, UnlimitedMini, Unlimited };
inline constexpr int KindCount = 6;
inline constexpr bool IsDaily(Kind kind) { return kind < Kind::UnlimitedMini; }

// The grids of a language, made ahead: "crosswords.txt" has one line a day. A word must rest between its uses, so each
// day depends on the days before, and making one on demand would mean making them all. The unlimited series take a line
// for each puzzle. The last line is followed by the first, so there is a grid for every date and number.
struct Pack {
  static constexpr auto FileName = "crosswords.txt";

  Pack() = default;
  explicit Pack(const std::filesystem::path& languageFolder);

  Grid On(int day, Kind) const;
  std::string ToString() const;

  std::vector<std::array<std::string, KindCount>> Days;  // as `Grid::Parse` reads them; empty if still to be made
};

}
