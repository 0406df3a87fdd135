#pragma once
#include <string>

namespace Mirel::Play {

// Some letters of a word stand already, and the cursor skips them. Some players type the whole word nevertheless,
// others only what is missing. So a key that repeats the next skipped letter is written too, but the cursor waits
// there: the following letter replaces it or goes on after it.
class SkippedLetters {
public:
  void Add(const std::string& letter) { letters_ += letter; }
  bool Take(const std::string& letter);  // returns false if it isn't the next one; all are forgotten then

  // Called for each letter that is written. Returns true if the cursor waits there. It never waits at a right letter.
  bool WaitsAfter(const std::string& letter, const std::string& rightLetter);
  bool Waits() const { return waits_; }
  // Returns true if the next letter shows that only the missing letters are typed.
  bool GoesOn(const std::string& nextLetter) const;

private:
  std::string letters_;
  bool waits_ = false;
};

}
