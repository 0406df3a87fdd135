#pragma once
#include "mirel/games/wordchain/WordChainWord.h"
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/json/Derived.h"
#include "platform/text/Letters.h"

namespace Wire {
struct WordChainConfigModel;
}

namespace Mirel::WordChain {

enum class WordChainInputResult { None, Correct, Wrong, Revealing, Empty, NotFullWord };
enum class WordChainTileSelectionResult { None, Valid, Revealed, WrongWord, WordSolved };

struct WordChainAttemptResult {
  WordChainInputResult Result{};
  int WordIndex = 0;
  int TotalRevealed = 0;
};

// Each word forms an expression with the word below it. The first and the last word are given.
class WordChainPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.WordChain.WordChainPuzzle";
  static constexpr WireName WireNames[] = {{"currentWordIndex_", "CurrentWordIndexSelected"},
                                           {"MoreMovesValue", "MoreAttemptsValue"},
                                           {"MoreMovesBought", "MoreAttemptsBought"}};
  static constexpr int WordMinLenghtBase = 8;  // the smallest number of tiles in a row

  // Creates the rows, and selects the first open tile of the word that the player was typing.
  void InitPuzzle(const Wire::WordChainConfigModel&);

  // In an empty row any tile selects the first one, because the whole word is going to be typed.
  WordChainTileSelectionResult SelectTile(int x, int y);
  void SelectNextWord(int step);  // down, or up if the step is negative; stays if no word there can be selected
  void InputLetter(const std::string& letter);
  void EraseLetter();           // if the selected tile is empty, erases the one before it
  bool CanSubmitInput() const;  // true if there is no gap between the letters of the row

  // Both functions leave the typed letters in the row.
  WordChainAttemptResult InputAnswer();
  WordChainAttemptResult RevealLetters(int amount);
  void GetMoreAttempts();

  const WordChainWord& GetCurrentWord() const { return WordsList.at(currentWordIndex_); }
  // The tile for the next letter, or null if all words are solved. It is stored, but never read from there.
  const WordChainTile* CurrentTile() const;
  int WordMaxLength() const;
  bool NoMistakes() const { return CurrentMistakes == 0; }
  bool Finished() const { return Vitoria() || GaveUp || MistakesUsedUp(); }

  PuzzleType Type() const override { return PuzzleType::WordChain; }
  bool Vitoria() const override;
  bool HasPlayerInteraction() const override { return ElapsedTime > TimeSpan(); }
  int AttemptNumber() const override { return CurrentMistakes; }

  std::vector<WordChainWord> WordsList;
  std::vector<WordChainExpression> ExpressionsList;  // each word with the one below it
  int RevealedLetters = 0;   // how often the power-up was used; each use may reveal several letters
  bool OnlyPowerUps = true;  // the player has typed no right answer

  int LettersToShowByMistake = 0;

private:
  WordChainWord& CurrentWord() { return WordsList.at(currentWordIndex_); }
  bool CanSelectWord(int index) const;
  void SelectFirstAvailableTile();
  bool IsAnswer(const std::string& attempt) const;
  WordChainAttemptResult OnAttemptIsCorrect();
  WordChainAttemptResult OnAttemptIsWrong();

  void SelectColumn(int column);
  void SelectNextTile();

  int currentWordIndex_ = 0, currentColumn_ = 0;
  // The first letters of a word stand already. Some players type the whole word nevertheless, others only what is
  // missing. This is the column where the former would type next.
  int place_ = 0;
  bool waits_ = false;  // the next letter may replace the one at the cursor
  struct LastKey {
    int Written = 0, CursorBefore = 0, PlaceBefore = 0;
  };
  std::optional<LastKey> lastKey_;  // set until the cursor is moved otherwise
  // The letters typed since the row was selected or was too short, without those erased.
  Letters typed_;
  // After a word that was too short, the player adds the rest or types another word. If the letters don't fit into the
  // row, they are another word.
  bool wordWasShort_ = false;

  BOOST_DESCRIBE_CLASS(WordChainPuzzle, (BasePuzzle),
                       (WordsList, ExpressionsList, MoreMovesBought, MoreMovesValue, RevealedLetters,
                        LettersToShowByMistake, CurrentTile, CurrentMistakes, BaseMaximumMistakeAmount, OnlyPowerUps),
                       (), (currentWordIndex_))
};

}
