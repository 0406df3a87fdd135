#pragma once
#include "server/games/wordchain/HardChains.h"
#include "server/puzzles/Game.h"

namespace Server::WordChain {

// Hard chains are used in turn. Random regular ones would often use the same few pairs, so they are made for a whole
// year at once.
class Chains {
public:
  explicit Chains(const std::filesystem::path& languageFolder);

  Chain For(const Order&) const;

  const WordChain::Links Links;

private:
  std::vector<Chain> hard_;
  std::vector<Chain> regular_;  // one for each day; after the last day they begin again
};

}
