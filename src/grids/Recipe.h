#pragma once
#include <array>
#include <filesystem>
#include <vector>

#include "grids/Grids.h"
#include "server/games/crossword/Pack.h"

namespace Grids {

inline constexpr std::string_view KindNames[KindCount] = {"mini", "hard mini",      "regular",
                                                          "hard", "unlimited mini", "unlimited"};

// A language with fewer words needs patterns with more blocks, and shorter rests between two uses of a word.
struct Recipe {
  static constexpr std::string_view File = "grids.txt";

  explicit Recipe(const std::filesystem::path& languageFolder);

  const std::vector<Grid>& PatternsOf(Kind kind) const { return Patterns[int(kind)]; }

  std::array<std::vector<Grid>, KindCount> Patterns;  // each letter of a pattern belongs to two words
  int RestDays = 0;                                   // for words of three letters; longer words rest a week
};

}
