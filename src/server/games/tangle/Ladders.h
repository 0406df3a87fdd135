#pragma once
#include "server/content/Answers.h"
#include "server/puzzles/Random.h"
#include "server/puzzles/Slot.h"
#include "server/puzzles/WordGraph.h"

namespace Server::Tangle {

// The ways between the four-letter words of a language's dictionary. Each step changes one letter.
class Ladders {
public:
  static constexpr int Length = 4;

  explicit Ladders(const std::filesystem::path& languageFolder);

  struct Demand {
    int Steps = 0;
    int FamiliarWays = 0;  // how many of the shortest ways must use only familiar words
  };

  // No way through the dictionary is shorter, and the last word has no letter at the same place as the first. Each pair
  // of words is used in only one mode and on one day in 31, so no pair returns within a month.
  std::optional<std::vector<WordGraph::Step>> Climb(int start, Demand, Slot, Random&) const;

  std::vector<Letters> Words;
  std::vector<int> Starts;  // common words from which several familiar words can be reached in one step

private:
  struct Reach {
    int Steps = -1;  // the length of the shortest way, or -1 if the word is too far
    int FamiliarWays = 0;
  };

  Ladders(const std::filesystem::path& languageFolder, const Dictionary&);
  std::vector<Reach> Explore(int start, int steps) const;
  std::vector<WordGraph::Step> WayTo(int word, std::span<const Reach>, Random&) const;

  WordGraph graph_;
  std::vector<std::optional<WordKind>> kinds_;  // for each word; empty if it isn't familiar
};

}
