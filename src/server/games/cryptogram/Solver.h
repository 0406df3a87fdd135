#pragma once
#include "server/games/cryptogram/Sentences.h"

namespace Server::Cryptogram {

// What a player needs in order to see a word.
struct Skill {
  int PercentFilled = 0;   // of its cells
  int MostCandidates = 0;  // words that fit those cells; the sense of the sentence picks among them
};

// Works a sentence out as a player does, word by word. A locked cell hides its number until both neighbours are filled.
class Solver {
public:
  Solver(const Sentences&, const Sentence&, std::vector<bool> locked, Skill);

  void Give(char32_t letter);           // and sees all the words that follow from it
  std::vector<int> EmptyCells() const;  // without those that are still locked; none once the sentence is solved

private:
  struct OpenWord : Sentence::Word {
    std::vector<const std::u32string*> Candidates;  // looked up once enough of the word is filled
  };

  bool ShowsNumber(int cell) const;
  bool IsFilled(int cell) const;
  bool Sees(OpenWord&) const;
  bool Fits(const std::u32string& candidate, const OpenWord&) const;

  const Sentences& sentences_;
  const std::u32string& text_;
  std::vector<bool> locked_;
  Skill skill_;
  std::u32string known_;  // letters
  std::vector<OpenWord> open_;
};

}
