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
  int Place = 0;  // the position of the letter that changes
  std::string Clue;
};

struct Ladder {
  int Start = 0;
  std::vector<Rung> Rungs;
};

using Run = std::array<int, 3>;  // the words of three rungs in a row

// Random ladders would often use the same few words with many neighbours. So the daily ladders are made for a whole
// year at once: three words in a row return only after a rest, and a word's clues take turns.
class Ladders {
public:
  explicit Ladders(const std::filesystem::path& languageFolder);

  Ladder For(Order&) const;

  const std::vector<std::string>& CluesOf(int word) const { return clues_[word]; }
  // Returns the other familiar words that a player could make at a step that asks for this word.
  std::set<int> RivalsOf(int word) const;

  std::vector<Letters> Words;

private:
  struct Walk {
    bool IsHard = false;
    int Day = 0;
    int Rest = 0;      // for how many days a run isn't used again
    int Patience = 0;  // how many steps may still be tried
  };

  void ReadWords(const std::filesystem::path& languageFolder, std::initializer_list<WordKind>);
  Ladder MakeDaily(int day, bool isHard, Random&);
  Ladder Climb(int turn, Walk, Random&) const;
  bool Complete(Ladder&, Walk&, Random&) const;
  std::vector<WordGraph::Step> StepsOn(const Ladder&, const Walk&) const;
  bool IsGood(const Ladder&, bool isHard) const;

  std::vector<std::vector<std::string>> clues_;
  std::vector<bool> isRare_;
  WordGraph graph_{{}};
  std::vector<int> starts_;

  Turns<int> words_;
  Turns<Run> runs_;
  std::vector<Ladder> regular_, hard_;  // one for each day; after the last day they begin again
};

}
