#pragma once
#include <map>

#include "mirel/games/password/PasswordAttemptValidator.h"

namespace Mirel::Password {

enum class LetterState { NotFound, WrongPlace, Found };

// What the guesses have told about one letter of the answer.
struct PasswordLetter {
  void AddWrongPlace(int position) { WrongPositionsAttempted.push_back(position); }
  void SetWrongPlace(int amount);  // so many copies are known to be in the word
  void SetFound(int position);

  char32_t Letter = 0;
  std::map<int, LetterState> PositionStates;  // by its places in the answer
  bool AmountFound = false;                   // the player knows how often the answer has it
  std::vector<int> WrongPositionsAttempted;
};
BOOST_DESCRIBE_STRUCT(PasswordLetter, (), (Letter, PositionStates, AmountFound, WrongPositionsAttempted))

// The answer's letters, in the order in which they first appear.
std::vector<PasswordLetter> LettersAfter(std::span<const PasswordAttemptResult> guesses, const Letters& answer);

}
