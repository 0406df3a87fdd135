#pragma once
#include "server/games/wordchain/Links.h"
#include "server/puzzles/Game.h"
#include "server/puzzles/Turns.h"

namespace Server::WordChain {

// The chains of a language. Walks at random would keep passing through the same few well-connected pairs, so the daily
// ones are made for a whole year at once, and a pair rests between its uses for as long as the others allow.
class Chains {
public:
  explicit Chains(const std::filesystem::path& languageFolder);

  Chain For(const Order&) const;

  const WordChain::Links Links;

private:
  int RestOf(const Chain&, int day) const;  // of the pair that has its turn nearest to the day

  Turns<Expression> turns_;            // of the pairs
  std::vector<Chain> regular_, hard_;  // by day; the last is followed by the first
};

}
