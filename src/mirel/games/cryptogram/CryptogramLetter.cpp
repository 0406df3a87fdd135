/*
 * Converts cells between their wire form and the form the puzzle plays with. LockState and
 * FullRevealed have no field of their own in a wire cell, so CryptogramPuzzle must work them out
 * again after loading.
 */
#include "mirel/games/cryptogram/CryptogramLetter.h"

namespace Mirel::Cryptogram {

std::vector<CryptogramLetter> ToLetters(const std::vector<Wire::CryptogramCell>& cells) {
  std::vector<CryptogramLetter> letters;
  // The size before each push is the new index, so wire indices 0, 1, 3 become 0, 1, 2 and match
  // the vector positions that GetTile uses.
  for (auto& cell : cells)
    letters.push_back({.Index = int(letters.size()),
                       .Character = cell.Character,
                       .CharacterNormalized = cell.NormalizedChar,
                       .Type = cell.Type,
                       .BeginLocked = cell.Locked,
                       .Revealed = cell.Revealed,
                       .CryptoNumber = cell.Number});
  return letters;
}

Wire::CryptogramCell ToCell(const CryptogramLetter& letter) {
  return {.Index = letter.Index,
          .Type = letter.Type,
          .Character = letter.Character,
          .NormalizedChar = letter.CharacterNormalized,
          .Number = letter.CryptoNumber,
          .Revealed = letter.Revealed,
          .Locked = letter.IsLocked()};
}

}
