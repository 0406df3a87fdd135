#pragma once
#include "mirel/services/Mirel.h"

namespace Mirel::Play {

// So many mistakes lose a puzzle, unless the player buys more. Each game stores the members under names of its own.
struct MistakeLimit {
  int MaximumMistakes() const { return BaseMaximumMistakeAmount + MoreMovesBought; }
  bool MistakesUsedUp() const { return CurrentMistakes >= MaximumMistakes(); }

  void AddNumeroDeErros() { CurrentMistakes++; }
  void ChangeMoreMistakes(int moreMistakes) { MoreMovesValue = moreMistakes; }
  // What is bought counts in full, also if the limit was lowered since the mistakes were made.
  void AcceptMoreMistakes();

  int CurrentMistakes = 0;
  int BaseMaximumMistakeAmount = 0;  // the server's present limit
  int MoreMovesValue = 0;            // so many mistakes does one purchase add
  int MoreMovesBought = 0;
};

}
