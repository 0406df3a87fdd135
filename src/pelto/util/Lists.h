/*
 * Picks random elements, shuffles, maps keys to positions and steps through indices in a circle.
 * Both random functions draw from the one generator that Rng seeds on its first call.
 */
#pragma once
#include <algorithm>
#include <random>

#include "pelto/Pelto.h"

namespace Pelto {

inline std::mt19937& Rng() {
  static std::mt19937 generator{std::random_device()()};
  return generator;
}

template <class List>
auto& RandomElement(List& list) {
  return list[std::uniform_int_distribution<std::size_t>(0, std::size(list) - 1)(Rng())];
}

template <class List>
void ShuffleInPlace(List& list) {
  std::ranges::shuffle(list, Rng());
}

template <class List, class Key>
std::map<std::string, int> ToIndexDictionary(const List& list, Key keySelector) {
  std::map<std::string, int> indices;
  for (auto& element : list)
    if (!indices.emplace(std::invoke(keySelector, element), int(indices.size())).second)
      throw std::invalid_argument("Two elements have the same key.");
  return indices;
}

/* `index` must lie between 0 and count - 1. The remainder of a negative step is negative, hence
   the added count: from 0 by -7 among 5 gives (0 + 5 - 2) % 5 = 3. */
constexpr int CycleIndex(int index, int step, int count) { return (index + count + step % count) % count; }

}
