#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "wire/puzzle/Cryptogram.h"

namespace Mirel::Cryptogram {

using Wire::CryptogramLetterType;

// Says which neighbours must be filled before a locked cell opens. After it has opened, the cell stays ToUnlock.
enum class CryptogramLockState { Unlocked, ToUnlock, LeftLocked, RightLocked, FullLocked };

// One character of the quotation: a letter, a space or a punctuation mark.
struct CryptogramLetter {
  bool IsLetter() const { return Type == CryptogramLetterType::Letter; }
  bool IsSpace() const { return Type == CryptogramLetterType::Space; }
  bool IsMissing() const { return IsLetter() && !Revealed; }
  bool IsLocked() const { return BeginLocked && LockState != CryptogramLockState::Unlocked; }

  int Index = -1;
  std::string Character;            // with its accent
  std::string CharacterNormalized;  // as the player types it
  CryptogramLetterType Type{};
  CryptogramLockState LockState{};
  bool BeginLocked = false;   // the cell is still locked
  bool Revealed = false;      // the cell is filled
  bool FullRevealed = false;  // all cells with the same number are filled
  int CryptoNumber = -1;
};
BOOST_DESCRIBE_STRUCT(CryptogramLetter, (),
                      (Index, Character, CharacterNormalized, Type, LockState, BeginLocked, Revealed, FullRevealed,
                       CryptoNumber))

// Gives the cells new indices, because a play may lack some of the spaces.
std::vector<CryptogramLetter> ToLetters(const std::vector<Wire::CryptogramCell>&);
Wire::CryptogramCell ToCell(const CryptogramLetter&);

}
