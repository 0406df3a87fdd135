#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"

namespace Mirel::Consensus {

struct ConsensusValidWord {
  std::string Rn, R;  // to compare with, and to show
};
BOOST_DESCRIBE_STRUCT(ConsensusValidWord, (), (Rn, R))

// One answer. While it is hidden it shows some of its letters; outside hard mode the first one is free.
struct ConsensusWord {
  void RevealLetters(int amount);  // when none is left hidden, the answer counts as found
  int GetLengthRevealed() const { return LengthRevealed + (HardMode ? 0 : 1); }
  // "Ic_ C____": the letters are dealt to its words in turn. The free letter alone doesn't tell the answer's shape.
  std::string GetRevealedLetters() const;
  int PercentRound() const;

  ConsensusValidWord Resposta;
  double Percent = 0;
  std::vector<std::string> RespostasAlternativas;
  int LengthRevealed = 0;  // by hints and power-ups
  bool Revealed = false;
  int Index = 0;  // among the puzzle's answers
  bool HardMode = false;
};
BOOST_DESCRIBE_STRUCT(ConsensusWord, (),
                      (Resposta, Percent, RespostasAlternativas, LengthRevealed, Revealed, Index, HardMode))

}
