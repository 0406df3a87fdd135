#pragma once
#include <concepts>
#include <vector>

#include "server/puzzles/Game.h"

namespace Server {

// The number whose turn it is comes first. The hard puzzle is half a round behind the regular one.
std::vector<int> TurnsOf(const Order&, int count);
inline int TurnOf(const Order& order, int count) { return TurnsOf(order, count).front(); }

// Chooses among the numbers with the same remainder as `puzzle`, so none returns before `round` other puzzles. Of these
// it takes the one that daily puzzles use furthest from today.
template <std::invocable<int> RestOf>
int UnlimitedTurn(int puzzle, int round, int count, RestOf restOf) {
  round = std::clamp(round, 1, count);
  int best = puzzle % round;
  for (int item = best + round; item < count; item += round)
    if (restOf(item) > restOf(best)) best = item;
  return best;
}

// Adds further numbers for a puzzle that can't use the first one. Daily puzzles use them long before or after today.
template <std::invocable<int> RestOf>
std::vector<int> UnlimitedTurns(int puzzle, int round, int count, RestOf restOf) {
  std::vector turns{UnlimitedTurn(puzzle, round, count, restOf)};
  for (int tried = 1; tried < (round + 1) / 2; ++tried)
    turns.push_back(UnlimitedTurn(puzzle + 2 * (round / 4 + tried), round, count, restOf));
  return turns;
}

// Calls `make` with the items in the order of their turns, until it returns something.
template <class Item>
auto TryInTurn(const Order& order, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  decltype(make(items.front())) made;
  for (int turn : TurnsOf(order, int(items.size())))
    if (made = make(items[turn]); made) break;
  return made;
}

// Throws an exception if `make` succeeds with no item.
template <class Item>
auto MakeInTurn(const Order& order, const std::vector<Item>& items, std::invocable<const Item&> auto make) {
  return TryInTurn(order, items, make).value();
}

}
