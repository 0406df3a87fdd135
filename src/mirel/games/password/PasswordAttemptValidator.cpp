#include "mirel/games/password/PasswordAttemptValidator.h"

namespace Mirel::Password {

namespace {

using enum LetterValidationState;
using enum RefusalType;

// Removes one copy of the letter, if there is one.
bool Take(std::u32string& letters, char32_t letter) {
  auto place = letters.find(letter);
  if (place == letters.npos) return false;
  letters.erase(place, 1);
  return true;
}

std::u32string LettersMarked(const PasswordAttemptResult& guess, LetterValidationState mark) {
  std::u32string letters;
  for (int place = 0; place < guess.Word.Count(); place++)
    if (guess.LetterStates[place] == mark) letters += guess.Word[place];
  return letters;
}

std::optional<Refusal> RepeatedMiss(const PasswordAttemptResult& guess, std::span<const PasswordAttemptResult> earlier,
                                    const Letters& answer) {
  std::u32string counted;  // letters of which the player knows how many there are
  for (auto& attempt : earlier) counted += LettersMarked(attempt, DoesNotExist);

  for (int place = 0; place < answer.Count(); place++) {
    char32_t letter = guess.Word[place];
    if (guess.LetterStates[place] == Correct) continue;

    if (guess.LetterStates[place] == DoesNotExist && counted.contains(letter)) {
      int copies = int(std::ranges::count(answer, letter));
      return Refusal{copies == 0 ? ContainsDoesNotExistLetter : AmountOfTimesLetterAppearsExceeded, letter, place,
                     copies};
    }
    if (std::ranges::any_of(earlier, [&](auto& attempt) { return attempt.Word[place] == letter; }))
      return Refusal{AlreadyTriedThisPositionForLetter, letter, place};
  }
  return {};
}

// The last guess holds all that was found before it.
std::optional<Refusal> UnusedFind(const Letters& guess, const PasswordAttemptResult& last, const Letters& answer) {
  std::u32string freeLetters;
  for (int place = 0; place < answer.Count(); place++) {
    if (last.LetterStates[place] != Correct)
      freeLetters += guess[place];
    else if (guess[place] != answer[place])
      return Refusal{FoundLetterShouldBeInPosition, answer[place], place};
  }

  auto misplaced = LettersMarked(last, WrongPlace);
  auto known = misplaced + LettersMarked(last, Correct);
  for (int place = 0; place < answer.Count(); place++) {
    char32_t letter = answer[place];
    if (last.LetterStates[place] == Correct || !Take(misplaced, letter)) continue;
    if (!Take(freeLetters, letter))
      return Refusal{MustTryLetterKnownToBeInWord, letter, place, int(std::ranges::count(known, letter))};
  }
  return {};
}

}

bool PasswordAttemptResult::Correct() const {
  return std::ranges::all_of(LetterStates, [](auto mark) { return mark == LetterValidationState::Correct; });
}

PasswordAttemptResult GetWordValidationResult(const Letters& guess, const Letters& answer) {
  std::u32string unmatched;
  for (int place = 0; place < answer.Count(); place++)
    if (guess[place] != answer[place]) unmatched += answer[place];

  PasswordAttemptResult result{.Word = guess};
  for (int place = 0; place < answer.Count(); place++) {
    if (guess[place] == answer[place])
      result.LetterStates.push_back(Correct);
    else
      result.LetterStates.push_back(Take(unmatched, guess[place]) ? WrongPlace : DoesNotExist);
  }
  return result;
}

std::optional<Refusal> GetHardModeWordValidationResult(const PasswordAttemptResult& guess,
                                                       std::span<const PasswordAttemptResult> earlier,
                                                       const Letters& answer) {
  if (earlier.empty()) return {};
  if (auto refusal = RepeatedMiss(guess, earlier, answer)) return refusal;
  return UnusedFind(guess.Word, earlier.back(), answer);
}

}
