#pragma once
#include <filesystem>

#include "grids/Recipe.h"
#include "grids/WordIndex.h"

namespace Grids {

// Makes the grids that a pack lacks, and replaces those with two forms of a word or with a word that has left the bank.
class Packer {
public:
  Packer(Pack&, const std::filesystem::path& languageFolder);

  bool Lacks(int day, Kind kind) const { return words_[day][int(kind)].empty(); }
  void Make(int day, Kind);

private:
  using Words = std::vector<int>;  // sorted ids

  Words WordsOf(const Grid&) const;  // empty if the grid has to be replaced
  std::vector<int> PenaltiesOn(int day, Kind, int clueRest) const;
  int DaysBetween(int day, int other) const;
  bool IsNearCopy(const Words&, int day, Kind) const;

  Pack& pack_;
  const ClueBank bank_;
  const Recipe recipe_;
  WordIndex index_;
  std::vector<std::array<Words, KindCount>> words_;  // the words of the grids of each day
};

}
