#pragma once
#include "mirel/games/wordchain/WordChainWord.h"
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Derived.h"

namespace Wire {
struct WordChainConfigModel;
}

namespace Mirel::WordChain {

enum class WordChainInputResult { None, Correct, Wrong, Revealing, Empty, NotFullWord };
enum class WordChainTileSelectionResult { None, Valid, Revealed, WrongWord, WordSolved };

struct WordChainAttemptResult {
  WordChainInputResult Result{};
  int WordIndex = 0;
  int TotalRevealed = 0;  // tiles
};

// The rules. Each word forms an expression with the one below it; the first and the last are given. A wrong answer is a
// mistake and uncovers letters, and at the limit the puzzle is lost.
class WordChainPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordChain.WordChainPuzzle";
  static constexpr WireName WireNames[] = {{"currentWordIndex_", "CurrentWordIndexSelected"},
                                           {"MoreMovesValue", "MoreAttemptsValue"},
                                           {"MoreMovesBought", "MoreAttemptsBought"}};
  static constexpr int WordMinLenghtBase = 8;  // tiles of a row, at least

  // Takes the limits in force, lays out the rows and selects the first open tile of the word that was being typed.
  void InitPuzzle(const Wire::WordChainConfigModel&);

  WordChainTileSelectionResult SelectTile(int x, int y);
  // Fills the open tile, and moves on to the next one, if there is one. Players type either the missing letters or the
  // whole word. So letters that are shown already are only counted until the next one tells which of the two it is:
  // then this returns the shown tile.
  const WordChainTile* InputLetter(const std::string& letter);
  void EraseLetter();           // on an empty tile: steps back, and erases there
  bool CanSubmitInput() const;  // the row's letters stand side by side

  // Both leave the typed letters in the row.
  WordChainAttemptResult InputAnswer();
  WordChainAttemptResult RevealLetters(int amount);
  void GetMoreAttempts();

  const WordChainWord& GetCurrentWord() const { return WordsList.at(currentWordIndex_); }
  const WordChainTile* CurrentTile() const;  // receives the next letter; none once all words are solved
  int WordMaxLength() const;
  bool NoMistakes() const { return CurrentMistakes == 0; }
  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::WordChain; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return ElapsedTime > TimeSpan(); }
  int AttemptNumber() const override { return CurrentMistakes; }

  std::vector<WordChainWord> WordsList;
  std::vector<WordChainExpression> ExpressionsList;  // for the completion screen
  int RevealedLetters = 0;                           // power-ups used, however many letters each gave
  bool OnlyPowerUps = true;                          // no answer was typed correctly

  int LettersToShowByMistake = 0;

private:
  WordChainWord& CurrentWord() { return WordsList.at(currentWordIndex_); }
  bool CanSelectWord(int index) const;
  void SelectFirstAvailableTile();
  WordChainAttemptResult OnAttemptIsCorrect();
  WordChainAttemptResult OnAttemptIsWrong();

  const WordChainTile* ShownTileOf(const std::string& letter) const;
  bool MeansMissingLetters(const std::string& next) const;
  void FillTile(const std::string& letter);
  void FillRepeatedLetters();

  int currentWordIndex_ = 0, currentColumn_ = 0;
  int repeatedLetters_ = 0;  // so many of the shown letters were typed once more, and may be meant for the open tiles

  BOOST_DESCRIBE_CLASS(WordChainPuzzle, (BasePuzzle),
                       (WordsList, ExpressionsList, MoreMovesBought, MoreMovesValue, RevealedLetters,
                        LettersToShowByMistake, CurrentTile, CurrentMistakes, BaseMaximumMistakeAmount, OnlyPowerUps),
                       (), (currentWordIndex_))
};

}
