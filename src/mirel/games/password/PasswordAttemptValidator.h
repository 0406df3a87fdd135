#pragma once
#include <optional>
#include <span>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Describe.h"
#include "platform/text/Letters.h"

namespace Mirel::Password {

enum class LetterValidationState { DoesNotExist, WrongPlace, Correct };  // from the least telling to the most

struct LetterValidationResult {
  char32_t Letter = 0;
  LetterValidationState State{};

  bool operator==(const LetterValidationResult&) const = default;
};
BOOST_DESCRIBE_STRUCT(LetterValidationResult, (), (Letter, State))

// Whether a guess counts, and if not, why. The last five are rules of hard puzzles, and name a letter.
enum class PasswordAttemptResultType {
  Valid,
  InvalidWord,
  HardModeContainsDoesNotExistLetter,
  HardModeAlreadyTriedThisPositionForLetter,
  HardModeAmountOfTimesLetterAppearsExceeded,
  HardModeFoundLetterShouldBeInPosition,
  HardModeMustTryLetterKnownToBeInWord,
};

struct PasswordAttemptResult {
  bool Valid() const { return ValidationResultType == PasswordAttemptResultType::Valid; }
  bool Correct() const;

  bool operator==(const PasswordAttemptResult&) const = default;

  PasswordAttemptResultType ValidationResultType{};
  char32_t InvalidChar = 0;
  int Position = 0;  // from 0
  int Param = 0;     // how many of the letter the answer has, or is known to have

  // Only of a valid guess.
  std::string Word;
  std::vector<LetterValidationResult> LetterStates;
};
BOOST_DESCRIBE_STRUCT(PasswordAttemptResult, (),
                      (Word, ValidationResultType, InvalidChar, Position, Param, LetterStates))

// Marks a guess of the answer's length. Each letter of the answer serves one letter of the guess: first the one in its
// place, else the leftmost.
PasswordAttemptResult GetWordValidationResult(const Letters& guess, const Letters& answer);

// The first rule of hard puzzles that the guess breaks: it ignores what an earlier one has shown. None if it keeps them
// all, as the earlier ones did.
std::optional<PasswordAttemptResult> GetHardModeWordValidationResult(const PasswordAttemptResult& guess,
                                                                     std::span<const PasswordAttemptResult> earlier,
                                                                     const Letters& answer);

}
