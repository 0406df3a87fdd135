#pragma once
#include <filesystem>

#include "server/games/crossword/Pack.h"
#include "server/games/crossword/WordIndex.h"

namespace Server::Crossword {

// Makes the grids that a pack lacks, and replaces those with a word that has left the bank. All others stay as they
// are.
class Packer {
public:
  Packer(Pack&, const ClueBank&, const Recipe&);

  bool Lacks(int day, Kind kind) const { return words_[day][int(kind)].empty(); }
  void Make(int day, Kind);

private:
  using Words = std::vector<int>;  // ids, sorted

  Words WordsOf(const Grid&) const;  // none if the bank lacks one
  std::vector<int> PenaltiesOn(int day) const;
  bool IsNearCopy(const Words&, Kind) const;

  Pack& pack_;
  const Recipe& recipe_;
  WordIndex index_;
  std::vector<std::array<Words, KindCount>> words_;  // for each day
};

}
