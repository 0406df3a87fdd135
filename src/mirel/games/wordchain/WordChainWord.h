#pragma once
#include <string>
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Characters.h"
#include "pelto/json/Derived.h"
#include "pelto/json/Describe.h"

namespace Platform {
class Culture;
}

namespace Mirel::WordChain {

// Green is a letter of the answer, White a letter that is shown after it, Dark a blank or padding.
enum class WordChainTileType { None, White, Green, Dark };

struct WordChainTile {
  bool IsHiddenLetter() const { return !N.empty() && !IsRevealed; }
  bool IsFilled() const { return IsRevealed || !InputLetter.empty(); }

  std::string W, N;  // its letter in capitals, as shown and as typed; empty for a blank or padding
  std::string InputLetter;
  WordChainTileType Type{};
  bool IsRevealed = false;
  int X = 0, Y = 0;          // column, and index of the word
  bool IsInputWord = false;  // it stands before the first blank
};
BOOST_DESCRIBE_STRUCT(WordChainTile, (), (W, N, InputLetter, Type, IsRevealed, X, Y, IsInputWord))

// One row of the chain. All rows have the same number of tiles, so that a row doesn't tell how long its word is.
struct WordChainWord {
  struct Layout {
    int WordIndex = 0, WordMaxLength = 0;
    bool RevealWord = false;
    bool GiveClues = false;  // the first letter and the length
  };
  void Init(const Layout&, const Culture&);  // a stored word keeps its tiles, and all that is typed or revealed

  int RevealLetters(int amount);  // from the left; gives how many there were
  int RevealAll();                // padding included; gives how many tiles were hidden
  void EraseAttempt();

  bool TakesLetter(const WordChainTile&) const;
  int HiddenLetters() const;
  std::string Attempt() const;                     // revealed and typed letters, without the gaps
  std::u32string Spacing() const { return U" "; }  // the signs that separate an answer's words

  static constexpr WireName WireNames[] = {{"Tiles", "_tiles"}, {"Spacing", "_spacing"}};
  std::string W, N;                         // as shown, with blanks and accents; as typed
  bool Revealed = false;                    // it is solved
  bool UnavailableLettersDisabled = false;  // its length is known: padding takes no letters
  int WordIndex = 0;
  std::vector<WordChainTile> Tiles;
};
BOOST_DESCRIBE_STRUCT(WordChainWord, (), (W, N, Revealed, UnavailableLettersDisabled, WordIndex, Tiles, Spacing))

// What a word and the next one form together.
struct WordChainExpression {
  // One of the two parts as a solved row. The first part's row lies above the second's.
  WordChainWord GetWordChainWord(bool firstPart, int wordMaxLength, const Culture&) const;

  std::string FirstPart, SecondPart;
};
BOOST_DESCRIBE_STRUCT(WordChainExpression, (), (FirstPart, SecondPart))

}
