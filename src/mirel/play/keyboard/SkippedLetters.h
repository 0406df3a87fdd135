#pragma once
#include <string>

namespace Mirel::Play {

// Some letters of a word stand already, and the cursor skips them. Some players type the whole word nevertheless,
// others only what is missing. So a key that repeats the next skipped letter is written too, but the cursor waits
// there: the following letter replaces it or goes on after it.
class SkippedLetters {
public:
  void Add(const std::string& letter) { letters_ += letter; }
  void BeginWord(SkippedLetters wordBefore);  // the last letter of a word has led on to this one
  bool ForgetWordBefore();                    // returns false if there was none

  // Called for each letter that is written. Returns true if the cursor waits there, unless the letter is right.
  bool WaitsAfter(const std::string& letter, const std::string& rightLetter);
  bool Waits() const { return waits_; }
  bool RepeatsWordBefore() const { return waits_ && letters_.contains(' '); }
  // Returns true if the next letter shows that only the missing letters are typed.
  bool GoesOn(const std::string& nextLetter);

private:
  std::string letters_;  // a blank stands between those of the word before and those of this one
  bool waits_ = false;
};

}
