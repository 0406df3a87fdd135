#include "mirel/play/keyboard/SkippedLetters.h"

namespace Mirel::Play {

void SkippedLetters::BeginWord(SkippedLetters wordBefore) {
  wordBefore.ForgetWordBefore();
  letters_ = wordBefore.letters_ + ' ' + letters_;
}

bool SkippedLetters::ForgetWordBefore() {
  auto end = letters_.find(' ');
  if (end == letters_.npos) return false;
  letters_.erase(0, end + 1);
  waits_ = false;
  return true;
}

bool SkippedLetters::WaitsAfter(const std::string& letter, const std::string& rightLetter) {
  if (!letters_.starts_with(letter)) ForgetWordBefore();
  bool repeats = letters_.starts_with(letter);
  letters_.erase(0, repeats ? letter.size() : letters_.npos);
  waits_ = repeats && letter != rightLetter;
  if (repeats && !waits_) letters_ += letter;
  return waits_;
}

bool SkippedLetters::GoesOn(const std::string& nextLetter) {
  bool allRepeated = letters_.empty() || letters_.starts_with(' ');
  if (!waits_ || allRepeated || letters_.starts_with(nextLetter)) return false;
  waits_ = false;
  return true;
}

}
