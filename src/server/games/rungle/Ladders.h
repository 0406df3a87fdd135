#pragma once
#include <array>
#include <filesystem>
#include <set>

#include "server/content/Answers.h"
#include "server/puzzles/Game.h"
#include "server/puzzles/Turns.h"
#include "server/puzzles/WordGraph.h"

namespace Server::Rungle {

constexpr int Length = 4;

struct Rung {
  int Word = 0;
  int Place = 0;  // of the letter that changes
  std::string Clue;
};

struct Ladder {
  int Start = 0;
  std::vector<Rung> Rungs;
};

using Run = std::array<int, 3>;  // the words of three rungs in a row

// The ladders of a language: answers that have a clue in the crossword's bank. Walks at random would keep passing
// through the same few well-connected words, so the daily ones are made for a whole year at once. Then three rungs in a
// row rest before they come again, words come as seldom as the others allow, and the clues of a word take turns.
class Ladders {
public:
  explicit Ladders(const std::filesystem::path& languageFolder);

  Ladder For(Order&) const;

  const std::vector<std::string>& CluesOf(int word) const { return clues_[word]; }
  // The familiar words that a player could also make where a ladder asks for this one.
  std::set<int> RivalsOf(int word) const;

  std::vector<Letters> Words;

private:
  struct Walk {
    bool IsHard = false;
    int Day = 0;
    int Rest = 0;      // of a run, in days
    int Patience = 0;  // steps that may still be tried
  };

  void ReadWords(const std::filesystem::path& languageFolder, std::initializer_list<WordKind>);
  Ladder MakeDaily(int day, bool isHard, Random&);
  Ladder Climb(int turn, Walk, Random&) const;
  bool Complete(Ladder&, Walk&, Random&) const;
  std::vector<WordGraph::Step> StepsOn(const Ladder&, const Walk&) const;
  bool IsGood(const Ladder&, bool isHard) const;

  std::vector<std::vector<std::string>> clues_;  // by word
  std::vector<bool> isRare_;                     // by word
  WordGraph graph_{{}};
  std::vector<int> starts_;

  Turns<int> words_;
  Turns<Run> runs_;
  std::vector<Ladder> regular_, hard_;  // by day; the last is followed by the first
};

}
