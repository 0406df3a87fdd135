#pragma once
#include <algorithm>
#include <random>

#include "pelto/Pelto.h"

namespace Pelto {

// One generator for all that chance decides.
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

// Where a walk around a list arrives: after the last element comes the first.
constexpr int CycleIndex(int index, int step, int count) { return (index + count + step % count) % count; }

}
