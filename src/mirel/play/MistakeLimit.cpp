/*
 * Raises the mistake limit by one purchase.
 */
#include "mirel/play/MistakeLimit.h"

namespace Mirel::Play {

void MistakeLimit::AcceptMoreMistakes() {
  // If the base limit fell from 5 to 3 after 5 mistakes, the player is overdrawn by 2. A purchase
  // of 2 then adds 4, which makes the limit 7 and leaves 2 real mistakes. At least one is granted,
  // even if MoreMovesValue is 0.
  int overdrawn = std::max(0, CurrentMistakes - MaximumMistakes());
  MoreMovesBought += overdrawn + std::max(1, MoreMovesValue);
}

}
