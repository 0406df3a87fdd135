#pragma once
#include <map>
#include <memory>
#include <random>

#include "mirel/games/password/PasswordLetter.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Derived.h"

namespace Mirel::Password {

// The rules: a hidden word is to be found in six guesses.
class PasswordPuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Password.PasswordPuzzle";
  static constexpr int BaseLastAttemptsNumber = 6;
  static constexpr char32_t EmptySlot = 0;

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
  PasswordAttemptResult AttemptWord(const Letters&);
  bool HasLettersToReveal() const { return !UnknownLetters().empty(); }
  char32_t PowerUpRevealLetter(std::mt19937& random);  // a letter of the answer, without its place
  void AddAnotherMove();                               // to a puzzle that is lost
  void SetAttemptsForPuzzleComplete(const std::vector<std::string>& attempts);

  Letters CorrectWord() const;
  int Length() const { return Letters(NormalizedWord).Count(); }
  const std::vector<std::string>& ValidWords() const { return *validWords_; }
  const std::vector<PasswordAttemptResult>& AttemptResults() const { return _attemptResults; }
  std::vector<std::string> WordsAttempted() const;
  std::vector<PasswordLetter> PasswordLetters() const { return LettersAfter(_attemptResults, CorrectWord()); }
  std::map<char32_t, LetterValidationState> KnownLetters() const;  // the best mark of each letter tried or revealed
  int MovesAdded() const { return LastAttemptNumber - BaseLastAttemptsNumber; }
  int CurrentAttempt() const { return AttemptNumber() + (Vitoria() ? 0 : 1); }  // from 1
  bool Finished() const { return GaveUp || Vitoria() || AttemptNumber() >= LastAttemptNumber; }

  PuzzleType Type() const override { return PuzzleType::Password; }
  bool Vitoria() const override { return !_attemptResults.empty() && _attemptResults.back().Correct(); }
  bool HasPlayerInteraction() const override { return !_attemptResults.empty(); }
  int AttemptNumber() const override { return int(_attemptResults.size()); }

  std::string NormalizedWord, DisplayWord;  // the answer as it is compared, and as it is shown
  int LastAttemptNumber = BaseLastAttemptsNumber;
  int PowerUpsUsed = 0;

private:
  void Record(const PasswordAttemptResult&);
  void SaveLetter(int column, char32_t);
  std::optional<int> FirstEmptySlotFrom(int column) const;  // to the right, then from the row's start
  std::u32string UnknownLetters() const;

  std::vector<PasswordAttemptResult> _attemptResults;  // in lower case
  std::u32string _DoesNotExistLetters, _CorrectLetters;
  std::u32string _WrongPlacedLetters;  // known to be in the word, by a guess or by the power-up
  std::u32string _CurrentAttemptLetters;
  int selectedColumn_ = 0;
  std::shared_ptr<const std::vector<std::string>> validWords_;  // shared, as the puzzle is copied for every save

  BOOST_DESCRIBE_CLASS(
      PasswordPuzzle, (BasePuzzle),
      (NormalizedWord, DisplayWord, CurrentAttempt, Finished, PowerUpsUsed, LastAttemptNumber, PasswordLetters), (),
      (_attemptResults, _DoesNotExistLetters, _CorrectLetters, _WrongPlacedLetters, _CurrentAttemptLetters))
};

}
