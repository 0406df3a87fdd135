#pragma once
#include <optional>
#include <span>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Describe.h"
#include "platform/text/Letters.h"

namespace Mirel::Password {

enum class LetterValidationState { DoesNotExist, WrongPlace, Correct };  // the later values tell the player more

struct LetterValidationResult {
  char32_t Letter = 0;
  LetterValidationState State{};

  bool operator==(const LetterValidationResult&) const = default;
};
BOOST_DESCRIBE_STRUCT(LetterValidationResult, (), (Letter, State))

// Says whether a guess counts, and why not. The last five reasons are rules of hard puzzles and name a letter.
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
  int Position = 0;  // the first letter is 0
  int Param = 0;     // how often the answer has the letter, as far as that is known

  // Only a valid guess has these members.
  std::string Word;
  std::vector<LetterValidationResult> LetterStates;
};
BOOST_DESCRIBE_STRUCT(PasswordAttemptResult, (),
                      (Word, ValidationResultType, InvalidChar, Position, Param, LetterStates))

// Marks the letters of a guess, which must be as long as the answer. Each letter of the answer marks one letter of the
// guess: the one in its place, or else the leftmost.
PasswordAttemptResult GetWordValidationResult(const Letters& guess, const Letters& answer);

// Returns the first rule of hard puzzles that the guess breaks, because it ignores what an earlier guess has shown.
// Returns nothing if it breaks no rule.
std::optional<PasswordAttemptResult> GetHardModeWordValidationResult(const PasswordAttemptResult& guess,
                                                                     std::span<const PasswordAttemptResult> earlier,
                                                                     const Letters& answer);

}
