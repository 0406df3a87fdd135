#pragma once
#include "server/content/Answers.h"
#include "server/puzzles/Random.h"
#include "server/puzzles/Slot.h"
#include "server/puzzles/WordGraph.h"

namespace Server::Tangle {

// The ways between all four-letter words of a language's dictionary.
class Ladders {
public:
  static constexpr int Length = 4;

  explicit Ladders(const std::filesystem::path& languageFolder);

  struct Demand {
    int Steps = 0;
    int FamiliarWays = 0;  // so many shortest ways, at least, are of familiar words alone
  };

  // One of these ways, to a common word that shares no letter in place with the start. No way through the dictionary is
  // shorter. A pair of words suits one mode and one day in 31, so none returns within a month, however few there are.
  std::optional<std::vector<WordGraph::Step>> Climb(int start, Demand, Slot, Random&) const;

  std::vector<Letters> Words;
  std::vector<int> Starts;  // common words with a choice of familiar first steps

private:
  struct Reach {
    int Steps = -1;  // of the shortest way; -1 if the word is too far
    int FamiliarWays = 0;
  };

  Ladders(const std::filesystem::path& languageFolder, const Dictionary&);
  std::vector<Reach> Explore(int start, int steps) const;
  std::vector<WordGraph::Step> WayTo(int word, std::span<const Reach>, Random&) const;

  WordGraph graph_;
  std::vector<std::optional<WordKind>> kinds_;  // by word; none if it is not familiar
};

}
