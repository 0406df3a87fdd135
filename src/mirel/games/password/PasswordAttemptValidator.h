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

// The last five reasons are rules of hard puzzles and name a letter.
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
  int Position = 0;
  int Param = 0;  // how often the answer has the letter, as far as that is known

  // Only a valid guess has these members.
  std::string Word;
  std::vector<LetterValidationResult> LetterStates;
};
BOOST_DESCRIBE_STRUCT(PasswordAttemptResult, (),
                      (Word, ValidationResultType, InvalidChar, Position, Param, LetterStates))

// `guess` must be as long as the answer. Each letter of the answer marks only one letter of the guess.
PasswordAttemptResult GetWordValidationResult(const Letters& guess, const Letters& answer);

// Returns the first rule of hard puzzles that the guess breaks, or nothing if it breaks none.
std::optional<PasswordAttemptResult> GetHardModeWordValidationResult(const PasswordAttemptResult& guess,
                                                                     std::span<const PasswordAttemptResult> earlier,
                                                                     const Letters& answer);

}
