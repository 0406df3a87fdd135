/*
 * Turns a flame state into its level; a state without a case gives 0.
 */
#include "mirel/services/flame/FlameData.h"

namespace Mirel::Flame {

int LevelOf(FlameState state) {
  switch (state) {
    case FlameState::Fraca: return 1;
    case FlameState::Media: return 2;
    case FlameState::Forte: return 3;
    default: return 0;
  }
}

}
