/*
 * Keeps the skipped letters in one string that is used up from the front: with "AB" waiting, "A"
 * leaves "B", while "X" empties it.
 */
#include "mirel/play/keyboard/SkippedLetters.h"

namespace Mirel::Play {

bool SkippedLetters::Take(const std::string& letter) {
  bool isNext = letters_.starts_with(letter);
  letters_.erase(0, isNext ? letter.size() : letters_.npos);
  return isNext;
}

bool SkippedLetters::WaitsAfter(const std::string& letter, const std::string& rightLetter) {
  bool repeats = Take(letter);
  waits_ = repeats && letter != rightLetter;
  // A right letter now stands in the word, so it joins the end of the skipped ones.
  if (repeats && !waits_) Add(letter);
  return waits_;
}

bool SkippedLetters::GoesOn(const std::string& nextLetter) const {
  return waits_ && !letters_.empty() && !letters_.starts_with(nextLetter);
}

}
