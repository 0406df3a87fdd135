#pragma once
#include <expected>
#include <map>
#include <memory>
#include <random>

#include "mirel/games/password/PasswordAttemptValidator.h"
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel::Password {

// The rules: a hidden word is to be found in six guesses. Only the words are stored; marks are worked out from them.
class PasswordPuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Password.PasswordPuzzle";
  static constexpr int BaseLastAttemptsNumber = 6;
  static constexpr char32_t EmptySlot = U' ';

  // Takes the words that count as guesses, besides the answer, and selects the first empty slot.
  void Init(std::vector<std::string> validWords);

  // The row that is being typed.
  Letters CurrentAttemptLetters() const;
  bool CurrentAttemptIsFullyFilled() const { return !CurrentAttemptLetters().Codes.contains(EmptySlot); }
  int SelectedColumn() const { return selectedColumn_; }
  void SelectColumn(int column) { selectedColumn_ = std::clamp(column, 0, Length() - 1); }
  int InputLetter(char32_t);  // gives the column that was written
  void EraseLetter();

  // A refused guess changes nothing. One of another length, or after the end, is an error.
  std::expected<PasswordAttemptResult, Refusal> AttemptWord(const Letters&);
  bool HasLettersToReveal() const { return !UnknownLetters().empty(); }
  char32_t PowerUpRevealLetter(std::mt19937& random);  // a letter of the answer, without its place
  void AddAnotherMove();                               // to a puzzle that is lost
  void SetAttemptsForPuzzleComplete(const std::vector<std::string>& attempts);

  Letters CorrectWord() const;
  int Length() const { return Letters(NormalizedWord).Count(); }
  const std::vector<std::string>& ValidWords() const { return *validWords_; }
  std::vector<PasswordAttemptResult> AttemptResults() const;
  std::map<char32_t, LetterValidationState> KnownLetters() const;  // the best mark of each letter tried or revealed
  int PowerUpsUsed() const { return Letters(revealedLetters_).Count(); }
  int MovesAdded() const { return LastAttemptNumber - BaseLastAttemptsNumber; }
  bool Finished() const { return GaveUp || Vitoria() || AttemptNumber() >= LastAttemptNumber; }

  PuzzleType Type() const override { return PuzzleType::Password; }
  bool Vitoria() const override { return !WordsAttempted.empty() && Letters(WordsAttempted.back()) == CorrectWord(); }
  bool HasPlayerInteraction() const override { return !WordsAttempted.empty(); }
  int AttemptNumber() const override { return int(WordsAttempted.size()); }

  std::string NormalizedWord, DisplayWord;  // the answer as it is compared, and as it is shown
  std::vector<std::string> WordsAttempted;  // in lower case
  int LastAttemptNumber = BaseLastAttemptsNumber;

private:
  void SaveLetter(int column, char32_t);
  std::optional<int> FirstEmptySlotFrom(int column) const;  // to the right, then from the row's start
  std::u32string UnknownLetters() const;

  std::string currentAttemptLetters_, revealedLetters_;
  int selectedColumn_ = 0;
  std::shared_ptr<const std::vector<std::string>> validWords_;  // shared, as the puzzle is copied for every save

  BOOST_DESCRIBE_CLASS(PasswordPuzzle, (BasePuzzle), (NormalizedWord, DisplayWord, WordsAttempted, LastAttemptNumber),
                       (), (currentAttemptLetters_, revealedLetters_))
};

}
