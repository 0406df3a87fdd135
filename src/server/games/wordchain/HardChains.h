#pragma once
#include "server/games/wordchain/Links.h"
#include "server/puzzles/Random.h"

namespace Server::WordChain {

// The chains of "wordchain-hard.txt". A hard puzzle shows no letters. So each chain has been solved from its first
// and last word alone, to find other ways.
class HardChains {
public:
  static constexpr std::string_view File = "wordchain-hard.txt";

  HardChains(const std::filesystem::path& languageFolder, const Links&);

  // Adds a chain whose pairs are used little in the others. Returns false if there is none.
  bool Extend(const Links&, Random&);

  std::vector<Chain> All;  // leaves out chains whose first and last word are now linked in another way too
};

}
