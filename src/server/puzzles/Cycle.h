#pragma once
#include <concepts>
#include <vector>

#include "server/puzzles/Slot.h"

namespace Server {

// Which of `count` items a slot takes. Each game and mode goes round a fixed shuffle of its own, so an item returns
// only after all the others.
int TurnOf(Slot, int count);

// The same, but the hard puzzle follows the regular one's cycle half a round behind, so that the two never meet.
int SharedTurnOf(Slot, int count);

// What `make` makes of the item whose turn it is. Where it returns nothing, items from the far side of the cycle
// stand in, whose own turn is as long ago as can be.
template <class Item>
auto TryInTurn(Slot slot, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  int count = int(items.size());
  auto made = make(items[TurnOf(slot, count)]);
  slot.Number += count / 2;
  for (int tried = 0; !made && tried < count; ++tried, ++slot.Number) made = make(items[TurnOf(slot, count)]);
  return made;
}

// The same, for items of which one is sure to do.
template <class Item>
auto MakeInTurn(Slot slot, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  return TryInTurn(slot, items, make).value();
}

}
