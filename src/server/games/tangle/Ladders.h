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

  // The steps to a common word that shares no letter in place with the start. No way through the dictionary is shorter,
  // and at least two ways as short are of familiar words alone. This is one of them. No pair of words is both hard and
  // not.
  std::optional<std::vector<WordGraph::Step>> Climb(int start, int steps, Mode, Random&) const;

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
