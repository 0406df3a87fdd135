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
  int AttemptedLetter = 0;    // the index of the selected cell
};

// The letters and punctuation marks of a word, and the space that follows.
using CryptogramWord = std::span<const CryptogramLetter>;

// A wrong letter is a mistake. A locked cell opens when the letters on both sides are filled.
class CryptogramPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.CryptogramPuzzle.CryptogramPuzzle";
  static constexpr int MaxLettersAtColumnBase = 12;

  // In a new puzzle the first open cell is selected, in a stored one the last selected cell.
  void InitPuzzle(int baseMaximumMistakeAmount, int moreAttemptsValue, bool autoFill);

  bool SelectLetter(int index);  // returns false if the cell can't be selected
  // The first cell follows the last. If only locked cells are left, this returns one of them without selecting it.
  const CryptogramLetter& GetAdjacentLetter(bool next);
  CryptogramAttemptResult AttemptAnswer(const std::string& attemptWord);
  CryptogramAttemptResult PowerUpRevealLetter();
  void GetMoreAttempts();

  const std::vector<CryptogramLetter>& AllLetters() const { return _allLetters; }
  const CryptogramLetter& GetTile(int index) const { return _allLetters.at(index); }
  const CryptogramLetter& GetSelectedLetter() const { return GetTile(_selectedLetterIndex); }
  std::vector<CryptogramWord> AllWords() const;
  int BiggestWord() const;                 // its length without the space; at least MaxLettersAtColumnBase
  std::set<std::string> GreyKeys() const;  // the capitals that no empty cell needs

  std::vector<CryptogramLetter> HighlightLetters() const { return CellsWithLetterOf(&CryptogramLetter::Revealed); }
  std::vector<CryptogramLetter> GreyLetters() const { return CellsWithLetterOf(&CryptogramLetter::FullRevealed); }
  std::vector<CryptogramLetter> AllWhiteLetters() const;  // the first cell of each letter

  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::Cryptogram; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return ElapsedTime > TimeSpan(); }
  int AttemptNumber() const override { return CurrentMistakes; }

  void SetLetters(std::vector<CryptogramLetter> letters) { _allLetters = std::move(letters); }
  void CheckLockers();
  void CheckPossibleFullReveals();
  void RevealAll();
  void DebugLossPuzzle() { CurrentMistakes = MaximumMistakes(); }

  static constexpr WireName WireNames[] = {{"MoreMovesValue", "MoreAttemptsValue"},
                                           {"MoreMovesBought", "MoreAttemptsBought"}};
  std::string Author, AuthorTitle;
  bool Initialized = false;
  bool AutoFill = false;  // a correct letter fills all cells with the same number, even locked ones
  int RevealedLetters = 0;

private:
  void CheckInPlay() const;
  std::vector<CryptogramLetter> CellsWithLetterOf(bool CryptogramLetter::* filled) const;
  CryptogramAttemptResult FillSelected();
  bool WasPassed(const std::string& capital) const;
  CryptogramLockState LetterLockStatus(const CryptogramLetter&) const;

  std::vector<CryptogramLetter> _allLetters;
  int _selectedLetterIndex = 0;
  int passedFrom_ = 0;  // the cell that the player has filled or selected last

  BOOST_DESCRIBE_CLASS(CryptogramPuzzle, (BasePuzzle),
                       (Author, AuthorTitle, Initialized, AutoFill, CurrentMistakes, BaseMaximumMistakeAmount,
                        MoreMovesValue, MoreMovesBought, RevealedLetters, HighlightLetters, GreyLetters,
                        AllWhiteLetters),
                       (), (_allLetters, _selectedLetterIndex))
};

}
