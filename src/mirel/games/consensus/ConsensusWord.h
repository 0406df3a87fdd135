#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"

namespace Mirel::Consensus {

struct ConsensusValidWord {
  std::string Rn, R;  // for comparing, and for showing
};
BOOST_DESCRIBE_STRUCT(ConsensusValidWord, (), (Rn, R))

// One answer. A hidden answer shows some of its letters. The first letter is shown from the start, except in hard mode.
struct ConsensusWord {
  void RevealLetters(int amount);  // if no letter is left hidden, the answer counts as found
  int GetLengthRevealed() const { return LengthRevealed + (HardMode ? 0 : 1); }
  // Returns a text such as "Ic_ C____". Each word in turn gets one of the revealed letters. While only the free letter
  // is shown, the text doesn't tell how many words and letters there are.
  std::string GetRevealedLetters() const;
  int PercentRound() const;

  ConsensusValidWord Resposta;
  double Percent = 0;
  std::vector<std::string> RespostasAlternativas;
  int LengthRevealed = 0;  // the number of letters that hints and power-ups have revealed
  bool Revealed = false;
  int Index = 0;  // its position in the puzzle's list
  bool HardMode = false;
};
BOOST_DESCRIBE_STRUCT(ConsensusWord, (),
                      (Resposta, Percent, RespostasAlternativas, LengthRevealed, Revealed, Index, HardMode))

}
