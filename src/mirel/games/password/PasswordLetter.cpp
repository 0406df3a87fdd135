/*
 * Replays the guesses to work out what the player knows about each letter of the answer.
 * LettersAfter first makes one entry per distinct letter, with its positions NotFound, and then
 * passes the guesses in order to Learn. A position that is Found stays so, since neither setter
 * overwrites it.
 */
#include "mirel/games/password/PasswordLetter.h"

namespace Mirel::Password {

using enum LetterState;

void PasswordLetter::SetWrongPlace(int amount) {
  // With positions 0, 2 and 4, of which 0 is Found, an amount of 1 marks position 2. This is only
  // a count and does not tell where the letter belongs.
  for (auto& [position, state] : PositionStates) {
    if (state == Found) continue;
    if (amount-- <= 0) return;
    state = WrongPlace;
  }
}

// If the player already knew that the letter is in the word, it no longer counts as misplaced.
void PasswordLetter::SetFound(int position) {
  auto misplaced = std::ranges::find(PositionStates, WrongPlace, [](auto& place) { return place.second; });
  if (PositionStates[position] == NotFound && misplaced != PositionStates.end()) misplaced->second = NotFound;
  PositionStates[position] = Found;
}

static void Learn(std::vector<PasswordLetter>& letters, const PasswordAttemptResult& guess) {
  // Counted here and applied after the loop, when the correct places of this guess are already
  // Found and get skipped. The pointers stay valid because `letters` does not grow meanwhile.
  std::map<PasswordLetter*, int> misplaced;
  for (int place = 0; auto [sign, mark] : guess.LetterStates) {
    int position = place++;
    auto letter = std::ranges::find(letters, sign, &PasswordLetter::Letter);
    if (letter == letters.end()) continue;
    if (mark == LetterValidationState::Correct) {
      letter->SetFound(position);
      continue;
    }
    letter->AddWrongPlace(position);
    if (mark == LetterValidationState::WrongPlace) misplaced[&*letter]++;
    // The answer has this letter, so the mark belongs to a surplus copy and tells the player that
    // there are no more.
    if (mark == LetterValidationState::DoesNotExist) letter->AmountFound = true;
  }
  for (auto [letter, amount] : misplaced) letter->SetWrongPlace(amount);
}

std::vector<PasswordLetter> LettersAfter(std::span<const PasswordAttemptResult> guesses, const Letters& answer) {
  std::vector<PasswordLetter> letters;
  for (int place = 0; char32_t sign : answer) {
    auto letter = std::ranges::find(letters, sign, &PasswordLetter::Letter);
    if (letter == letters.end()) letter = letters.insert(letter, {.Letter = sign});
    letter->PositionStates[place++] = NotFound;
  }
  for (auto& guess : guesses) Learn(letters, guess);
  return letters;
}

}
