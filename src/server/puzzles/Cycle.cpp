#include "server/puzzles/Cycle.h"

#include <numeric>

#include "server/content/ContentFile.h"
#include "server/puzzles/Random.h"

namespace Server {

int TurnOf(Slot slot, int count) {
  if (count == 0) throw ContentError(fmt::format("Game {} has nothing to make a puzzle of", int(slot.Game)));

  std::vector<int> turns(count);
  std::iota(turns.begin(), turns.end(), 0);
  Random(fmt::format("{}/{}", int(slot.Game), int(slot.Mode))).Shuffle(turns);
  return turns[slot.Number % count];
}

int SharedTurnOf(Slot slot, int count) {
  if (slot.Mode == Mode::Hard) slot = {slot.Game, Mode::Regular, slot.Number + count / 2};
  return TurnOf(slot, count);
}

}
