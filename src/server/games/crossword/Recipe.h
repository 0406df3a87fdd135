#pragma once
#include <array>
#include <filesystem>
#include <vector>

#include "server/games/crossword/Grid.h"

namespace Server::Crossword {

// The four crosswords of a day.
enum class Kind { Mini, HardMini, Regular, Hard };
inline constexpr int KindCount = 4;
inline constexpr std::string_view KindNames[KindCount] = {"mini", "hard mini", "regular", "hard"};

// How a language's crosswords are made. A smaller bank of words needs patterns with more blocks, and shorter rests.
struct Recipe {
  static constexpr std::string_view File = "grids.txt";

  explicit Recipe(const std::filesystem::path& languageFolder);

  const std::vector<Grid>& PatternsOf(Kind kind) const { return Patterns[int(kind)]; }

  std::array<std::vector<Grid>, KindCount> Patterns;  // every letter of theirs is crossed
  int RestDays = 0;                                   // a word is in no other grid on its day, or within so many days
};

}
