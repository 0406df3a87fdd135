#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"

namespace Mirel::Consensus {

struct ConsensusValidWord {
  std::string Rn, R;  // for comparing, and for showing
};
BOOST_DESCRIBE_STRUCT(ConsensusValidWord, (), (Rn, R))

// A hidden answer shows some of its letters, the first one from the start except in hard mode.
struct ConsensusWord {
  void RevealLetters(int amount);  // if no letter is left hidden, the answer counts as found
  int HiddenLetters() const;
  int GetLengthRevealed() const { return LengthRevealed + (HardMode ? 0 : 1); }
  // Returns a text such as "Ic_ C____". While only the free letter is shown, the text hides the answer's length.
  std::string GetRevealedLetters() const;
  int PercentRound() const;

  ConsensusValidWord Resposta;
  double Percent = 0;
  std::vector<std::string> RespostasAlternativas;
  int LengthRevealed = 0;  // by hints and power-ups
  bool Revealed = false;
  int Index = 0;
  bool HardMode = false;
};
BOOST_DESCRIBE_STRUCT(ConsensusWord, (),
                      (Resposta, Percent, RespostasAlternativas, LengthRevealed, Revealed, Index, HardMode))

}
