#include "server/puzzles/Cycle.h"

#include <numeric>

#include "server/content/ContentFile.h"
#include "server/puzzles/Random.h"
#include "server/puzzles/Turns.h"

namespace Server {

// If a daily puzzle can't use the item whose turn it is, it takes one that was used long ago.
static std::vector<int> DailyPlaces(Slot slot, int count) {
  int first = slot.Number + (slot.Mode == Mode::Hard ? count / 2 : 0);
  std::vector places{first % count};
  for (int other = 0; other < count; ++other) places.push_back((first + count / 4 + other) % count);
  return places;
}

static std::vector<int> UnlimitedPlaces(const Order& order, int count) {
  auto places = UnlimitedTurns(order.Slot.Number, /*round=*/count / 3, count, [&](int place) {
    Turns<int> turns(count);
    turns.Add(place, place);
    turns.Add(place, place + count - count / 2);
    return turns.RestAround(place, order.Today);
  });
  // In a small stock a puzzle may be possible only with one of the others.
  for (int other = 0; other < count; ++other) places.push_back(other);
  return places;
}

std::vector<int> TurnsOf(const Order& order, int count) {
  if (count == 0) throw ContentError(fmt::format("Game {} has nothing to make a puzzle of", int(order.Slot.Game)));

  std::vector<int> cycle(count);
  std::iota(cycle.begin(), cycle.end(), 0);
  Random(fmt::format("{}/{}", int(order.Slot.Game), int(Mode::Regular))).Shuffle(cycle);

  auto turns = order.Slot.IsDaily() ? DailyPlaces(order.Slot, count) : UnlimitedPlaces(order, count);
  for (int& turn : turns) turn = cycle[turn];
  return turns;
}

}
