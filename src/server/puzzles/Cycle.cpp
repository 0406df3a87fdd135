#include "server/puzzles/Cycle.h"

#include <numeric>

#include "server/content/ContentFile.h"
#include "server/puzzles/Random.h"

namespace Server {

namespace {

// A fifth of the cycle between the regular place and the hard one, and another on the other side, take turns.
int UnlimitedPlace(const Order& order, int count) {
  int stretch = std::max(count / 5, 1);
  int side = order.Slot.Number % 2, step = order.Slot.Number / 2 % stretch;
  return order.Today + count / 4 + side * (count / 2) - stretch / 2 + step;
}

}

std::vector<int> CycleOf(Wire::PuzzleType game, int count) {
  if (count == 0) throw ContentError(fmt::format("Game {} has nothing to make a puzzle of", int(game)));

  std::vector<int> cycle(count);
  std::iota(cycle.begin(), cycle.end(), 0);
  Random(fmt::format("{}/{}", int(game), int(Mode::Regular))).Shuffle(cycle);
  return cycle;
}

int PlaceOf(const Order& order, int count) {
  if (order.Slot.Mode == Mode::Unlimited) return UnlimitedPlace(order, count);
  return order.Slot.Number + (order.Slot.Mode == Mode::Hard ? count / 2 : 0);
}

int TurnOf(const Order& order, int count) { return CycleOf(order.Slot.Game, count)[PlaceOf(order, count) % count]; }

}
