/*
 * Holds the rules and state of one game: the row being typed, the guesses made and the letters
 * known. Init must run before guessing, because it supplies the word list. Typing goes through
 * SaveLetter into _CurrentAttemptLetters; AttemptWord checks the full word and only then lets
 * Record add it to the guesses and letter sets. Whether the game is won or over is worked out from
 * the guesses, the limit and GaveUp, not stored.
 */
#include "mirel/games/password/PasswordPuzzle.h"

#include "platform/text/Culture.h"

namespace Mirel::Password {

void PasswordPuzzle::Init(std::vector<std::string> validWords) {
  validWords_ = std::make_shared<const std::vector<std::string>>(std::move(validWords));
  // A restored row may have gaps or be full; a full one puts the cursor on its last letter.
  selectedColumn_ = FirstEmptySlotFrom(0).value_or(Length() - 1);
}

Letters PasswordPuzzle::CurrentAttemptLetters() const {
  Letters slots(_CurrentAttemptLetters);
  // The stored string may be empty or short, and padding lets callers index any column of the row.
  slots.Codes.resize(Length(), EmptySlot);
  return slots;
}

void PasswordPuzzle::SaveLetter(int column, char32_t letter) {
  auto slots = CurrentAttemptLetters();
  slots[column] = letter;
  _CurrentAttemptLetters = slots.Codes;
}

std::optional<int> PasswordPuzzle::FirstEmptySlotFrom(int column) const {
  auto slots = CurrentAttemptLetters().Codes;
  auto found = slots.find(EmptySlot, column);
  if (found == slots.npos) found = slots.find(EmptySlot);
  return found == slots.npos ? std::nullopt : std::optional(int(found));
}

// After filling a gap the cursor moves to the next gap. After replacing a letter it moves to the next column.
int PasswordPuzzle::InputLetter(char32_t letter) {
  // The cursor is past the end after a refused guess, so this letter replaces the whole word.
  if (selectedColumn_ == Length()) {
    _CurrentAttemptLetters.clear();
    selectedColumn_ = 0;
  }
  int column = selectedColumn_;
  bool fillsGap = CurrentAttemptLetters()[column] == EmptySlot;
  SaveLetter(column, CultureInfo().Lower(letter));
  // With five columns and letters in 0 and 2, typing in column 1 moves the cursor to 3. In the
  // last column of a full row SelectColumn keeps it in place.
  SelectColumn(fillsGap ? FirstEmptySlotFrom(column).value_or(column + 1) : column + 1);
  return column;
}

void PasswordPuzzle::EraseLetter() {
  // On a letter, erasing empties that slot and the cursor stays. On a gap or past the end, it
  // first steps left, but not below column 0.
  if (selectedColumn_ == Length() || CurrentAttemptLetters()[selectedColumn_] == EmptySlot)
    SelectColumn(selectedColumn_ - 1);
  SaveLetter(selectedColumn_, EmptySlot);
}

PasswordAttemptResult PasswordPuzzle::AttemptWord(const Letters& typed) {
  auto word = typed.Lower(CultureInfo()), answer = CorrectWord();
  if (Finished()) throw std::logic_error("Game is already finished!");
  if (word.Count() != answer.Count())
    throw std::logic_error("Word cannot be of different size than correct word word.");
  if (word != answer && !std::ranges::count(ValidWords(), word.ToString()))
    return {PasswordAttemptResultType::InvalidWord};

  auto result = GetWordValidationResult(word, answer);
  // This check compares with earlier guesses, so it runs before Record adds the new one. A refused
  // word uses up no attempt.
  if (IsDailyHard())
    if (auto refusal = GetHardModeWordValidationResult(result, _attemptResults, answer)) return *refusal;

  Record(result);
  _CurrentAttemptLetters.clear();
  selectedColumn_ = 0;
  return result;
}

void PasswordPuzzle::Record(const PasswordAttemptResult& result) {
  using enum LetterValidationState;
  _attemptResults.push_back(result);
  for (auto [letter, state] : result.LetterStates) {
    // A letter's mark only improves: correct is final, and a misplaced letter can only become
    // correct.
    if (_CorrectLetters.contains(letter)) continue;
    if (state == Correct) {
      std::erase(_WrongPlacedLetters, letter);
      _CorrectLetters += letter;
    } else if (!_WrongPlacedLetters.contains(letter)) {
      auto& letters = state == WrongPlace ? _WrongPlacedLetters : _DoesNotExistLetters;
      if (!letters.contains(letter)) letters += letter;
    }
  }
}

std::u32string PasswordPuzzle::UnknownLetters() const {
  auto known = KnownLetters();
  // Repeated letters stay in, so in "banana" an unknown "a" has three chances in six of being
  // revealed.
  auto letters = CorrectWord().Codes;
  std::erase_if(letters, [&](char32_t letter) { return known.contains(letter); });
  return letters;
}

char32_t PasswordPuzzle::PowerUpRevealLetter(std::mt19937& random) {
  auto candidates = UnknownLetters();
  // Without this check `size() - 1` would wrap around for an empty list.
  if (candidates.empty()) throw std::logic_error("Não há letras para amarelar no puzzle");

  char32_t letter = candidates[std::uniform_int_distribution<std::size_t>(0, candidates.size() - 1)(random)];
  _WrongPlacedLetters += letter;
  PowerUpsUsed++;
  return letter;
}

void PasswordPuzzle::AddAnotherMove() {
  if (Vitoria()) throw std::logic_error("Jogo já teve vitória!");
  // At 6 guesses of 6 the limit becomes 7, and the puzzle is open again unless the player gave up.
  if (AttemptNumber() < LastAttemptNumber) throw std::logic_error("Jogo ainda tem tentativas disponiveis!");
  LastAttemptNumber++;
}

void PasswordPuzzle::SetAttemptsForPuzzleComplete(const std::vector<std::string>& attempts) {
  _attemptResults.clear();  // the puzzle may already have the results of this play
  for (Letters word : attempts)
    if (word.Count() == Length()) Record(GetWordValidationResult(word, CorrectWord()));
  // Raises the limit to fit bought guesses: eight replayed guesses make it 8, so MovesAdded()
  // gives 2.
  LastAttemptNumber = std::max(LastAttemptNumber, AttemptNumber());
}

Letters PasswordPuzzle::CorrectWord() const { return Letters(NormalizedWord).Lower(CultureInfo()); }

std::vector<std::string> PasswordPuzzle::WordsAttempted() const {
  std::vector<std::string> words;
  for (auto& guess : _attemptResults) words.push_back(guess.Word);
  return words;
}

std::map<char32_t, LetterValidationState> PasswordPuzzle::KnownLetters() const {
  using enum LetterValidationState;
  std::map<char32_t, LetterValidationState> known;
  // A letter can be in two sets, for example when a surplus copy stands before the correct one.
  // Later loops overwrite earlier ones, so the best mark must come last.
  for (char32_t letter : _DoesNotExistLetters) known[letter] = DoesNotExist;
  for (char32_t letter : _WrongPlacedLetters) known[letter] = WrongPlace;
  for (char32_t letter : _CorrectLetters) known[letter] = Correct;
  return known;
}

}
