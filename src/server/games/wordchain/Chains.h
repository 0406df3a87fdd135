#pragma once
#include "server/games/wordchain/Links.h"
#include "server/puzzles/Game.h"

namespace Server::WordChain {

// The chains of a language. Walks at random would keep passing through the same few well-connected pairs, so the daily
// ones are made for a whole year at once, and a pair rests between its uses for as long as the others allow.
class Chains {
public:
  explicit Chains(const std::filesystem::path& languageFolder);

  Chain For(const Order&) const;
  const std::vector<Chain>& Hard() const { return hard_; }  // by day

  const WordChain::Links Links;

private:
  std::vector<Chain> regular_, hard_;  // by day; the last is followed by the first
};

}
