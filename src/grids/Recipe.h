#pragma once
#include <array>
#include <filesystem>
#include <vector>

#include "grids/Grids.h"
#include "server/games/crossword/Pack.h"

namespace Grids {

inline constexpr std::string_view KindNames[KindCount] = {"mini", "hard mini",      "regular",
                                                          "hard", "unlimited mini", "unlimited"};

// How a language's crosswords are made. A smaller bank of words needs patterns with more blocks, and shorter rests.
struct Recipe {
  static constexpr std::string_view File = "grids.txt";

  explicit Recipe(const std::filesystem::path& languageFolder);

  const std::vector<Grid>& PatternsOf(Kind kind) const { return Patterns[int(kind)]; }

  std::array<std::vector<Grid>, KindCount> Patterns;  // every letter of theirs is crossed
  int RestDays = 0;                                   // of a word of three letters; the longer ones rest a week
};

}
