#pragma once
#include <concepts>
#include <vector>

#include "server/puzzles/Game.h"

namespace Server {

// The numbers below `count` in a shuffled order that never changes. A game uses its items in this order, over and over.
std::vector<int> CycleOf(Wire::PuzzleType, int count);

// How far along the cycle a puzzle is. The hard puzzle is half a round behind the regular one, so that the two never
// meet. The unlimited ones keep to what is furthest from both, so that they give no daily puzzle away.
int PlaceOf(const Order&, int count);

// Which of `count` items a puzzle takes.
int TurnOf(const Order&, int count);

// Calls `make` with the item whose turn it is. If that returns nothing, it goes on with others, beginning with those
// that were used as long ago as possible.
template <class Item>
auto TryInTurn(const Order& order, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  int count = int(items.size());
  auto cycle = CycleOf(order.Slot.Game, count);
  int place = PlaceOf(order, count);
  auto made = make(items[cycle[place % count]]);
  place += count / 4;
  for (int tried = 0; !made && tried < count; ++tried, ++place) made = make(items[cycle[place % count]]);
  return made;
}

// The same, where `make` is sure to succeed with one of the items.
template <class Item>
auto MakeInTurn(const Order& order, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  return TryInTurn(order, items, make).value();
}

}
