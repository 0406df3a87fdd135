/*
 * Turns a short text into a cryptogram puzzle, with one cell for each sign except #.
 */
#include "mirel/games/cryptogram/SmallCryptogram.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Cryptogram {

static Wire::CryptogramCell CellOf(char32_t sign, bool locked) {
  using enum CryptogramLetterType;
  if (!IsLetter(sign)) return {.Type = sign == U' ' ? Space : Punctuation, .Character = ToUtf8(sign)};

  char32_t capital = CasingCulture().Upper(sign);
  // As 7 and 26 share no factor, A to Z get different numbers from 1 to 26: A has code 65, 455 %
  // 26 is 13, and its number is 14.
  return {
      .Type = Letter,
      .Character = ToUtf8(capital),
      .NormalizedChar = ToUtf8(capital),
      .Number = int(capital * 7 % 26) + 1,
      .Revealed = sign == capital,
      .Locked = locked,
  };
}

CryptogramPuzzle SmallCryptogram(std::string_view sketch, bool autoFill) {
  std::vector<Wire::CryptogramCell> cells;
  // Starting from a space leaves the first sign unlocked.
  for (char32_t before = U' '; char32_t sign : Letters(sketch)) {
    if (sign != '#') cells.push_back(CellOf(sign, before == '#'));
    before = sign;
  }

  CryptogramPuzzle puzzle;
  puzzle.SetLetters(ToLetters(cells));
  puzzle.InitPuzzle(/*baseMaximumMistakeAmount=*/3, /*moreAttemptsValue=*/2, autoFill);
  return puzzle;
}

}
