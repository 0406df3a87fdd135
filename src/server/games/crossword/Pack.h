#pragma once
#include <array>
#include <filesystem>

#include "server/games/crossword/Grid.h"

namespace Server::Crossword {

// The four crosswords of a day, and those of the two unlimited series.
enum class Kind { Mini, HardMini, Regular, Hard, UnlimitedMini, Unlimited };
inline constexpr int KindCount = 6;
inline constexpr bool IsDaily(Kind kind) { return kind < Kind::UnlimitedMini; }

// The grids of a language, made in advance: a word rests between two uses, so each day depends on the days before.
// "crosswords.txt" has a line for each day or unlimited puzzle. After the last line the first follows.
struct Pack {
  static constexpr auto FileName = "crosswords.txt";

  Pack() = default;
  explicit Pack(const std::filesystem::path& languageFolder);

  Grid On(int day, Kind) const;
  std::string ToString() const;

  // In the format of `Grid::Parse`; empty if the grid is still to be made.
  std::vector<std::array<std::string, KindCount>> Days;
};

}
