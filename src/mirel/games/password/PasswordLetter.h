#pragma once
#include <map>

#include "mirel/games/password/PasswordAttemptValidator.h"

namespace Mirel::Password {

enum class LetterState { NotFound, WrongPlace, Found };

struct PasswordLetter {
  void AddWrongPlace(int position) { WrongPositionsAttempted.push_back(position); }
  void SetWrongPlace(int amount);  // the player knows that the answer has at least this many of the letter
  void SetFound(int position);

  char32_t Letter = 0;
  std::map<int, LetterState> PositionStates;  // by position in the answer
  bool AmountFound = false;                   // the player knows how often the answer has the letter
  std::vector<int> WrongPositionsAttempted;
};
BOOST_DESCRIBE_STRUCT(PasswordLetter, (), (Letter, PositionStates, AmountFound, WrongPositionsAttempted))

// Returns the letters of the answer, in the order in which they first appear.
std::vector<PasswordLetter> LettersAfter(std::span<const PasswordAttemptResult> guesses, const Letters& answer);

}
