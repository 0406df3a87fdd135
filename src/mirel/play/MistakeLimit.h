#pragma once
#include "mirel/services/Mirel.h"

namespace Mirel::Play {

// Limits the mistakes in a puzzle. Each game stores the members under names of its own.
struct MistakeLimit {
  int MaximumMistakes() const { return BaseMaximumMistakeAmount + MoreMovesBought; }
  bool MistakesUsedUp() const { return CurrentMistakes >= MaximumMistakes(); }

  void AddNumeroDeErros() { CurrentMistakes++; }
  void ChangeMoreMistakes(int moreMistakes) { MoreMovesValue = moreMistakes; }
  // The bought mistakes count in full, even if the limit was lowered since the last mistake.
  void AcceptMoreMistakes();

  int CurrentMistakes = 0;
  int BaseMaximumMistakeAmount = 0;  // the server's present limit
  int MoreMovesValue = 0;            // the number of mistakes that one purchase adds
  int MoreMovesBought = 0;
};

}
