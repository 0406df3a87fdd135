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

// Green is a letter of the answer. White is a letter that is shown after the answer. Dark is a blank or an unused tile.
enum class WordChainTileType { None, White, Green, Dark };

struct WordChainTile {
  bool IsHiddenLetter() const { return !N.empty() && !IsRevealed; }
  const std::string& Letter() const { return IsRevealed ? N : InputLetter; }
  bool IsFilled() const { return IsRevealed || !InputLetter.empty(); }

  std::string W, N;  // the letter in capitals, with its accent and as it is typed; empty for a blank or an unused tile
  std::string InputLetter;
  WordChainTileType Type{};
  bool IsRevealed = false;
  int X = 0, Y = 0;          // the column, and the index of the word
  bool IsInputWord = false;  // the tile is before the first blank
};
BOOST_DESCRIBE_STRUCT(WordChainTile, (), (W, N, InputLetter, Type, IsRevealed, X, Y, IsInputWord))

// All rows have the same number of tiles, so that a row doesn't show how long its word is.
struct WordChainWord {
  struct Layout {
    int WordIndex = 0, WordMaxLength = 0;
    bool RevealWord = false;
    bool GiveClues = false;  // shows the first letter and the length
  };
  // A stored word keeps its tiles with everything that was typed or revealed.
  void Init(const Layout&, const Culture&);

  int RevealLetters(int amount);  // begins at the left; returns how many letters were revealed
  int RevealAll();                // includes unused tiles; returns how many tiles were hidden
  void EraseAttempt();

  bool TakesLetter(const WordChainTile&) const;
  bool IsTyped() const;  // true if the row holds a letter that the player has typed
  int HiddenLetters() const;
  std::string Attempt() const;                     // the revealed and the typed letters, without gaps
  std::u32string Spacing() const { return U" "; }  // stored, but never read

  static constexpr WireName WireNames[] = {{"Tiles", "_tiles"}, {"Spacing", "_spacing"}};
  std::string W, N;                         // with blanks and accents, and as it is typed
  bool Revealed = false;                    // the word is solved
  bool UnavailableLettersDisabled = false;  // the player knows the length, and can't type into unused tiles
  int WordIndex = 0;
  std::vector<WordChainTile> Tiles;
};
BOOST_DESCRIBE_STRUCT(WordChainWord, (), (W, N, Revealed, UnavailableLettersDisabled, WordIndex, Tiles, Spacing))

struct WordChainExpression {
  WordChainWord GetWordChainWord(bool firstPart, int wordMaxLength, const Culture&) const;

  std::string FirstPart, SecondPart;
};
BOOST_DESCRIBE_STRUCT(WordChainExpression, (), (FirstPart, SecondPart))

}
