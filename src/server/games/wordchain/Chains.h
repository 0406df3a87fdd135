#pragma once
#include "server/games/wordchain/Links.h"
#include "server/puzzles/Game.h"

namespace Server::WordChain {

// Random chains would often use the same few pairs. So the daily ones are made for a whole year at once.
class Chains {
public:
  explicit Chains(const std::filesystem::path& languageFolder);

  Chain For(const Order&) const;
  const std::vector<Chain>& Hard() const { return hard_; }  // one for each day

  const WordChain::Links Links;

private:
  std::vector<Chain> regular_, hard_;  // one for each day; after the last day they begin again
};

}
