#pragma once
#include <map>
#include <memory>
#include <random>

#include "mirel/games/password/PasswordLetter.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Derived.h"

namespace Mirel::Password {

class PasswordPuzzle : public BasePuzzle {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Password.PasswordPuzzle";
  static constexpr int BaseLastAttemptsNumber = 6;
  static constexpr char32_t EmptySlot = 0;

  // The answer is always a valid word too.
  void Init(std::vector<std::string> validWords);

  Letters CurrentAttemptLetters() const;
  bool CurrentAttemptIsFullyFilled() const { return !CurrentAttemptLetters().Codes.contains(EmptySlot); }
  int SelectedColumn() const { return selectedColumn_; }
  void SelectColumn(int column) { selectedColumn_ = std::clamp(column, 0, Length() - 1); }
  void SelectEndOfRow() { selectedColumn_ = Length(); }  // the next letter begins a new word
  int InputLetter(char32_t);                             // returns the column of the letter
  void EraseLetter();

  // An invalid guess changes nothing. Throws an exception if the guess has another length or the puzzle has ended.
  PasswordAttemptResult AttemptWord(const Letters&);
  bool HasLettersToReveal() const { return !UnknownLetters().empty(); }
  char32_t PowerUpRevealLetter(std::mt19937& random);  // returns a letter of the answer, but not its place
  void AddAnotherMove();                               // only for a puzzle that is lost
  void SetAttemptsForPuzzleComplete(const std::vector<std::string>& attempts);

  Letters CorrectWord() const;
  int Length() const { return Letters(NormalizedWord).Count(); }
  const std::vector<std::string>& ValidWords() const { return *validWords_; }
  const std::vector<PasswordAttemptResult>& AttemptResults() const { return _attemptResults; }
  std::vector<std::string> WordsAttempted() const;
  std::vector<PasswordLetter> PasswordLetters() const { return LettersAfter(_attemptResults, CorrectWord()); }
  // The best mark of each letter that was tried or revealed.
  std::map<char32_t, LetterValidationState> KnownLetters() const;
  int MovesAdded() const { return LastAttemptNumber - BaseLastAttemptsNumber; }
  int CurrentAttempt() const { return AttemptNumber() + (Vitoria() ? 0 : 1); }  // the first guess is 1
  bool Finished() const { return GaveUp || Vitoria() || AttemptNumber() >= LastAttemptNumber; }

  PuzzleType Type() const override { return PuzzleType::Password; }
  bool Vitoria() const override { return !_attemptResults.empty() && _attemptResults.back().Correct(); }
  bool HasPlayerInteraction() const override { return !_attemptResults.empty(); }
  int AttemptNumber() const override { return int(_attemptResults.size()); }

  std::string NormalizedWord, DisplayWord;  // for comparing, and for showing
  int LastAttemptNumber = BaseLastAttemptsNumber;
  int PowerUpsUsed = 0;

private:
  void Record(const PasswordAttemptResult&);
  void SaveLetter(int column, char32_t);
  std::optional<int> FirstEmptySlotFrom(int column) const;  // searches to the right, then from the start of the row
  std::u32string UnknownLetters() const;

  std::vector<PasswordAttemptResult> _attemptResults;  // with small letters
  std::u32string _DoesNotExistLetters, _CorrectLetters;
  std::u32string _WrongPlacedLetters;  // the player knows from a guess or a power-up that the answer has these letters
  std::u32string _CurrentAttemptLetters;
  int selectedColumn_ = 0;
  std::shared_ptr<const std::vector<std::string>> validWords_;  // shared, because each save copies the puzzle

  BOOST_DESCRIBE_CLASS(
      PasswordPuzzle, (BasePuzzle),
      (NormalizedWord, DisplayWord, CurrentAttempt, Finished, PowerUpsUsed, LastAttemptNumber, PasswordLetters), (),
      (_attemptResults, _DoesNotExistLetters, _CorrectLetters, _WrongPlacedLetters, _CurrentAttemptLetters))
};

}
