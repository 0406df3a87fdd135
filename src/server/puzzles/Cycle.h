#pragma once
#include <concepts>
#include <vector>

#include "server/puzzles/Game.h"

namespace Server {

// The numbers below `count` in the order in which a puzzle tries them, the one whose turn it is first. The daily
// puzzles go round a shuffled order that never changes, the hard one half a round behind the regular one, so that the
// two never meet.
std::vector<int> TurnsOf(const Order&, int count);
inline int TurnOf(const Order& order, int count) { return TurnsOf(order, count).front(); }

// Which number below `count` an unlimited puzzle takes. Those that have the remainder of the puzzle's own number have
// their turn, so none returns before `round` other puzzles. Of these it takes the one that rests longest around today,
// so that it gives no daily puzzle away.
template <std::invocable<int> RestOf>
int UnlimitedTurn(int puzzle, int round, int count, RestOf restOf) {
  round = std::clamp(round, 1, count);
  int best = puzzle % round;
  for (int item = best + round; item < count; item += round)
    if (restOf(item) > restOf(best)) best = item;
  return best;
}

// The same, followed by others for a puzzle that can do nothing with the first. Their turns are far off, and the next
// puzzle tries none of them, as they are each second one.
template <std::invocable<int> RestOf>
std::vector<int> UnlimitedTurns(int puzzle, int round, int count, RestOf restOf) {
  std::vector turns{UnlimitedTurn(puzzle, round, count, restOf)};
  for (int tried = 1; tried < (round + 1) / 2; ++tried)
    turns.push_back(UnlimitedTurn(puzzle + 2 * (round / 4 + tried), round, count, restOf));
  return turns;
}

// Calls `make` with one item after the other, in the order of their turns, until it returns something.
template <class Item>
auto TryInTurn(const Order& order, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  decltype(make(items.front())) made;
  for (int turn : TurnsOf(order, int(items.size())))
    if (made = make(items[turn]); made) break;
  return made;
}

// The same, where `make` is sure to succeed with one of the items.
template <class Item>
auto MakeInTurn(const Order& order, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  return TryInTurn(order, items, make).value();
}

}
