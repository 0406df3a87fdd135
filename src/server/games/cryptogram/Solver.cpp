/*
 * Plays a sentence through to find out which letters still have to be given. Give adds a letter
 * and then looks for words that can be recognised, whose letters become known in turn. What is
 * filled is worked out anew from known_ and the locks each time. Only references to the sentence
 * and the vocabulary are kept, so both must outlive the solver.
 */
#include "server/games/cryptogram/Solver.h"

#include "platform/text/Letters.h"

namespace Server::Cryptogram {

Solver::Solver(const Sentences& sentences, const Sentence& sentence, std::vector<bool> locked, Skill skill)
    : sentences_(sentences), text_(sentence.Text), locked_(std::move(locked)), skill_(skill) {
  for (auto word : sentence.Words) open_.push_back({word});
}

void Solver::Give(char32_t letter) {
  known_ += letter;
  for (auto word = open_.begin(); word != open_.end();) {
    if (!Sees(*word)) {
      ++word;
      continue;
    }
    for (char32_t found : text_.substr(word->Start, word->Length))
      if (!known_.contains(found)) known_ += found;
    open_.erase(word);
    // New letters may open up words that were passed over, so the search starts again.
    word = open_.begin();
  }
}

std::vector<int> Solver::EmptyCells() const {
  std::vector<int> cells;
  for (int cell = 0; cell < std::ssize(text_); ++cell)
    if (ShowsNumber(cell) && !IsFilled(cell)) cells.push_back(cell);
  return cells;
}

// IsFilled calls this in turn. That ends because locks are never side by side, nor at either end
// of the text.
bool Solver::ShowsNumber(int cell) const { return !locked_[cell] || (IsFilled(cell - 1) && IsFilled(cell + 1)); }

// Blanks and punctuation always count as filled.
bool Solver::IsFilled(int cell) const {
  return !IsLetter(text_[cell]) || (known_.contains(text_[cell]) && ShowsNumber(cell));
}

bool Solver::Sees(OpenWord& word) const {
  std::vector<int> filled;
  for (int place = 0; place < word.Length; ++place)
    if (IsFilled(word.Start + place)) filled.push_back(place);
  if (std::ssize(filled) == word.Length) return true;
  if (100 * std::ssize(filled) < skill_.PercentFilled * word.Length) return false;

  // Some cell is filled here, since none at all would have failed the percentage. The word itself
  // is in the vocabulary and always fits, so the list is collected only once.
  if (word.Candidates.empty()) {
    int place = filled.front();
    char32_t letter = text_[word.Start + place];
    for (const auto& candidate : sentences_.Vocabulary.at(word.Length))
      if (candidate[place] == letter) word.Candidates.push_back(&candidate);
  }
  // Known letters only increase, so a candidate that fails once can't fit later.
  std::erase_if(word.Candidates, [&](const auto* candidate) { return !Fits(*candidate, word); });
  return std::ssize(word.Candidates) <= skill_.MostCandidates;
}

bool Solver::Fits(const std::u32string& candidate, const OpenWord& word) const {
  for (int place = 0; place < word.Length; ++place) {
    int cell = word.Start + place;
    if (!ShowsNumber(cell)) continue;
    if (IsFilled(cell) ? candidate[place] != text_[cell] : known_.contains(candidate[place])) return false;

    for (int earlier = 0; earlier < place; ++earlier) {
      // Equal numbers need equal letters: if only S and N of SEEN are filled, SPAN is out, as P
      // and A differ.
      bool sameNumber = text_[word.Start + earlier] == text_[cell];
      if (sameNumber != (candidate[earlier] == candidate[place]) && ShowsNumber(word.Start + earlier)) return false;
    }
  }
  return true;
}

}
