#pragma once
#include "server/games/cryptogram/Sentences.h"

namespace Server::Cryptogram {

// How much of a word a player needs to see before recognising it.
struct Skill {
  int PercentFilled = 0;   // at least this part of the word's cells is filled
  int MostCandidates = 0;  // at most so many words fit the filled cells; the sentence tells which one is meant
};

// Solves a sentence as a player does, word by word. A locked cell hides its number until both neighbours are filled.
class Solver {
public:
  Solver(const Sentences&, const Sentence&, std::vector<bool> locked, Skill);

  void Give(char32_t letter);           // fills in the letter, and then all words that can be recognised
  std::vector<int> EmptyCells() const;  // leaves out cells that are still locked; empty if the sentence is solved

private:
  struct OpenWord : Sentence::Word {
    std::vector<const std::u32string*> Candidates;  // set once enough of the word is filled
  };

  bool ShowsNumber(int cell) const;
  bool IsFilled(int cell) const;
  bool Sees(OpenWord&) const;
  bool Fits(const std::u32string& candidate, const OpenWord&) const;

  const Sentences& sentences_;
  const std::u32string& text_;
  std::vector<bool> locked_;
  Skill skill_;
  std::u32string known_;  // the letters that are known so far
  std::vector<OpenWord> open_;
};

}
