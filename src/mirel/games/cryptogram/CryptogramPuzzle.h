#pragma once
#include <set>
#include <span>

#include "mirel/games/cryptogram/CryptogramLetter.h"
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Derived.h"

namespace Mirel::Cryptogram {

enum class CryptoAttemptResult { None, Wrong, Correct, Locked };

struct CryptogramAttemptResult {
  CryptoAttemptResult AttemptResult{};
  std::string AttemptedWord;  // the letter that was typed
  int AttemptedLetter = 0;    // the index of the cell that it was meant for
};

// Letters and punctuation marks, and the space after them if there is one.
using CryptogramWord = std::span<const CryptogramLetter>;

// The rules. A letter is typed into the selected cell; a wrong one is a mistake, and at the limit the puzzle is lost.
// A locked cell opens when the letters on both its sides are filled.
class CryptogramPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CryptogramPuzzle.CryptogramPuzzle";
  static constexpr int MaxLettersAtColumnBase = 12;

  // Takes the limits in force. A new puzzle selects its first open cell; a stored one goes on where it was.
  void InitPuzzle(int baseMaximumMistakeAmount, int moreAttemptsValue, bool autoFill);

  bool SelectLetter(int index);  // false if the selection stays where it is
  // Selects the next or the previous cell that is open, around the ends. If only locked ones are left, it returns one
  // of those without selecting it.
  const CryptogramLetter& GetAdjacentLetter(bool next);
  CryptogramAttemptResult AttemptAnswer(const std::string& attemptWord);
  CryptogramAttemptResult PowerUpRevealLetter();
  void GetMoreAttempts();

  const std::vector<CryptogramLetter>& AllLetters() const { return _allLetters; }
  const CryptogramLetter& GetTile(int index) const { return _allLetters.at(index); }
  const CryptogramLetter& GetSelectedLetter() const { return GetTile(_selectedLetterIndex); }
  std::vector<CryptogramWord> AllWords() const;
  int BiggestWord() const;                 // without its space; at least MaxLettersAtColumnBase
  std::set<std::string> GreyKeys() const;  // the capitals that have no cell left to fill

  // The cells whose letter is filled somewhere, and those whose letter is filled everywhere.
  std::vector<CryptogramLetter> HighlightLetters() const { return CellsWithLetterOf(&CryptogramLetter::Revealed); }
  std::vector<CryptogramLetter> GreyLetters() const { return CellsWithLetterOf(&CryptogramLetter::FullRevealed); }
  std::vector<CryptogramLetter> AllWhiteLetters() const;  // the first cell of each letter

  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::Cryptogram; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return ElapsedTime > TimeSpan(); }
  int AttemptNumber() const override { return CurrentMistakes; }
  void ResetCursor() override { _selectedLetterIndex = 0; }

  void SetLetters(std::vector<CryptogramLetter> letters) { _allLetters = std::move(letters); }
  void CheckLockers();
  void CheckPossibleFullReveals();
  void RevealAll();  // for the solution
  void DebugLossPuzzle() { CurrentMistakes = MaximumMistakes(); }

  static constexpr WireName WireNames[] = {{"MoreMovesValue", "MoreAttemptsValue"},
                                           {"MoreMovesBought", "MoreAttemptsBought"}};
  std::string Author, AuthorTitle;
  bool Initialized = false;
  bool AutoFill = false;    // a right letter fills all cells with its number, locked ones too
  int RevealedLetters = 0;  // by the power-up

private:
  void CheckInPlay() const;
  std::vector<CryptogramLetter> CellsWithLetterOf(bool CryptogramLetter::* filled) const;
  CryptogramAttemptResult FillSelected();
  CryptogramLockState LetterLockStatus(const CryptogramLetter&) const;

  std::vector<CryptogramLetter> _allLetters;
  int _selectedLetterIndex = 0;

  BOOST_DESCRIBE_CLASS(CryptogramPuzzle, (BasePuzzle),
                       (Author, AuthorTitle, Initialized, AutoFill, CurrentMistakes, BaseMaximumMistakeAmount,
                        MoreMovesValue, MoreMovesBought, RevealedLetters, HighlightLetters, GreyLetters,
                        AllWhiteLetters),
                       (), (_allLetters, _selectedLetterIndex))
};

}
