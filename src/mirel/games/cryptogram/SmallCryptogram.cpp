#include "mirel/games/cryptogram/SmallCryptogram.h"

namespace Mirel::Cryptogram {

static Wire::CryptogramCell CellOf(char sign, bool locked) {
  using enum CryptogramLetterType;
  if (!std::isalpha(sign)) return {.Type = sign == ' ' ? Space : Punctuation, .Character = {sign}};

  char capital = char(std::toupper(sign));
  return {.Type = Letter, .Character = {capital}, .NormalizedChar = {capital}, .Number = capital * 7 % 26 + 1, .Revealed = sign == capital, .Locked = locked};
}

CryptogramPuzzle SmallCryptogram(std::string_view sketch, bool autoFill) {
  std::vector<Wire::CryptogramCell> cells;
  for (char before = ' '; char sign : sketch) {
    if (sign != '#') cells.push_back(CellOf(sign, before == '#'));
    before = sign;
  }

  CryptogramPuzzle puzzle;
  puzzle.SetLetters(ToLetters(cells));
  puzzle.InitPuzzle(/*baseMaximumMistakeAmount=*/3, /*moreAttemptsValue=*/2, autoFill);
  return puzzle;
}

}
