/*
 * Marks the letters of a guess against the answer, and checks a marked guess against the rules of
 * hard puzzles. The guess and the earlier attempts must already have a state for each place of the
 * answer, because the checks read them by place. RepeatedMiss looks at all earlier attempts and
 * runs first, then UnusedFind looks at the last one. The first broken rule is returned, so the
 * order of the checks decides which reason the player gets.
 */
#include "mirel/games/password/PasswordAttemptValidator.h"

namespace Mirel::Password {

namespace {

using enum LetterValidationState;
using enum PasswordAttemptResultType;

// Removes a single copy, so a letter that occurs twice can be taken twice and no more.
bool Take(std::u32string& letters, char32_t letter) {
  auto place = letters.find(letter);
  if (place == letters.npos) return false;
  letters.erase(place, 1);
  return true;
}

std::u32string LettersMarked(const PasswordAttemptResult& guess, LetterValidationState mark) {
  std::u32string letters;
  for (auto [letter, state] : guess.LetterStates)
    if (state == mark) letters += letter;
  return letters;
}

std::optional<PasswordAttemptResult> RepeatedMiss(const PasswordAttemptResult& guess,
                                                  std::span<const PasswordAttemptResult> earlier,
                                                  const Letters& answer) {
  std::u32string counted;  // the letters whose number in the answer the player knows
  for (auto& attempt : earlier) counted += LettersMarked(attempt, DoesNotExist);

  for (int place = 0; place < answer.Count(); place++) {
    auto [letter, state] = guess.LetterStates[place];
    // A letter in its right place may be repeated there, so it must not reach the check for places
    // already tried.
    if (state == Correct) continue;

    // A miss tells the player how many copies the answer has. If it has one A and an earlier guess
    // with two showed a miss, a new guess with two is refused at its missed A, with 1 as the
    // number of copies.
    if (state == DoesNotExist && counted.contains(letter)) {
      int copies = int(std::ranges::count(answer, letter));
      auto type = copies == 0 ? HardModeContainsDoesNotExistLetter : HardModeAmountOfTimesLetterAppearsExceeded;
      return PasswordAttemptResult{type, letter, place, copies};
    }
    if (std::ranges::any_of(earlier, [&](auto& attempt) { return attempt.LetterStates[place].Letter == letter; }))
      return PasswordAttemptResult{HardModeAlreadyTriedThisPositionForLetter, letter, place};
  }
  return {};
}

// Compares the guess with the last one only, because that had to use all letters that were found before it.
std::optional<PasswordAttemptResult> UnusedFind(const PasswordAttemptResult& guess, const PasswordAttemptResult& last,
                                                const Letters& answer) {
  std::u32string freeLetters;
  for (int place = 0; place < answer.Count(); place++) {
    char32_t letter = guess.LetterStates[place].Letter;
    // Places that were correct must keep their letter. The letters at all other places are free to
    // account for the misplaced ones below.
    if (last.LetterStates[place].State != Correct)
      freeLetters += letter;
    else if (letter != answer[place])
      return PasswordAttemptResult{HardModeFoundLetterShouldBeInPosition, answer[place], place};
  }

  auto misplaced = LettersMarked(last, WrongPlace);
  // Built before the loop, because Take uses up the misplaced letters. If the last guess had one A
  // in place and one misplaced, and this guess has just the first, it is refused with 2 as the
  // known number.
  auto known = misplaced + LettersMarked(last, Correct);
  for (int place = 0; place < answer.Count(); place++) {
    char32_t letter = answer[place];
    if (last.LetterStates[place].State == Correct || !Take(misplaced, letter)) continue;
    if (!Take(freeLetters, letter))
      return PasswordAttemptResult{HardModeMustTryLetterKnownToBeInWord, letter, place,
                                   int(std::ranges::count(known, letter))};
  }
  return {};
}

}

bool PasswordAttemptResult::Correct() const {
  // Also true for an empty list, as in a refusal, so Valid has to be asked as well.
  return std::ranges::all_of(LetterStates, [](auto& letter) { return letter.State == LetterValidationState::Correct; });
}

PasswordAttemptResult GetWordValidationResult(const Letters& guess, const Letters& answer) {
  // The exact hits are set aside first, so that a misplaced letter cannot take their copy. For the
  // answer CASA and the guess AAAX, the letters C, S and A are left: the first A takes the
  // remaining A and is misplaced, the second is correct, and the third finds none.
  std::u32string unmatched;
  for (int place = 0; place < answer.Count(); place++)
    if (guess[place] != answer[place]) unmatched += answer[place];

  PasswordAttemptResult result{.Word = guess.ToString()};
  for (int place = 0; place < answer.Count(); place++) {
    char32_t letter = guess[place];
    auto state = letter == answer[place] ? Correct : Take(unmatched, letter) ? WrongPlace : DoesNotExist;
    result.LetterStates.push_back({letter, state});
  }
  return result;
}

std::optional<PasswordAttemptResult> GetHardModeWordValidationResult(const PasswordAttemptResult& guess,
                                                                     std::span<const PasswordAttemptResult> earlier,
                                                                     const Letters& answer) {
  // Without an earlier guess there is nothing to respect, and back() below needs at least one.
  if (earlier.empty()) return {};
  if (auto refusal = RepeatedMiss(guess, earlier, answer)) return refusal;
  return UnusedFind(guess, earlier.back(), answer);
}

}
