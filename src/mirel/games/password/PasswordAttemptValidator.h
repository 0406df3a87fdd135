#pragma once
#include <optional>
#include <span>
#include <vector>

#include "mirel/services/Mirel.h"
#include "platform/text/Letters.h"

namespace Mirel::Password {

enum class LetterValidationState { DoesNotExist, WrongPlace, Correct };  // from the least telling to the most

// A guess with a mark for each of its letters.
struct PasswordAttemptResult {
  bool Correct() const;

  Letters Word;
  std::vector<LetterValidationState> LetterStates;
};

enum class RefusalType {
  InvalidWord,
  ContainsDoesNotExistLetter,
  AlreadyTriedThisPositionForLetter,
  AmountOfTimesLetterAppearsExceeded,
  FoundLetterShouldBeInPosition,
  MustTryLetterKnownToBeInWord,
};

// Why a guess doesn't count. All reasons but the first are rules of hard puzzles, and name a letter.
struct Refusal {
  RefusalType Type{};
  char32_t InvalidChar = 0;
  int Position = 0;  // from 0
  int Param = 0;     // how many of the letter the answer has, or is known to have

  bool operator==(const Refusal&) const = default;
};

// Marks a guess of the answer's length. Each letter of the answer serves one letter of the guess: first the one in its
// place, else the leftmost.
PasswordAttemptResult GetWordValidationResult(const Letters& guess, const Letters& answer);

// The first thing that the guess ignores of what the earlier ones have shown. Those have all passed this test.
std::optional<Refusal> GetHardModeWordValidationResult(const PasswordAttemptResult& guess,
                                                       std::span<const PasswordAttemptResult> earlier,
                                                       const Letters& answer);

}
