#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "wire/puzzle/Cryptogram.h"

namespace Mirel::Cryptogram {

using Wire::CryptogramLetterType;

// Which neighbours hold a locked cell. A cell whose lock has opened stays ToUnlock.
enum class CryptogramLockState { Unlocked, ToUnlock, LeftLocked, RightLocked, FullLocked };

// One sign of the quotation: a letter, a space or a punctuation mark.
struct CryptogramLetter {
  bool IsLetter() const { return Type == CryptogramLetterType::Letter; }
  bool IsSpace() const { return Type == CryptogramLetterType::Space; }
  bool IsMissing() const { return IsLetter() && !Revealed; }
  bool IsLocked() const { return BeginLocked && LockState != CryptogramLockState::Unlocked; }

  int Index = -1;                   // in the puzzle's list
  std::string Character;            // as it is written
  std::string CharacterNormalized;  // as it is typed
  CryptogramLetterType Type{};
  CryptogramLockState LockState{};
  bool BeginLocked = false;   // until its lock opens
  bool Revealed = false;      // it is filled
  bool FullRevealed = false;  // so are all cells with its number
  int CryptoNumber = -1;
};
BOOST_DESCRIBE_STRUCT(CryptogramLetter, (),
                      (Index, Character, CharacterNormalized, Type, LockState, BeginLocked, Revealed, FullRevealed,
                       CryptoNumber))

// The cells are numbered anew, because those of a play may lack some spaces.
std::vector<CryptogramLetter> ToLetters(const std::vector<Wire::CryptogramCell>&);
Wire::CryptogramCell ToCell(const CryptogramLetter&);

}
