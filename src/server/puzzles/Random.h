#pragma once
#include <cstdint>
#include <ranges>
#include <string_view>
#include <utility>

namespace Server {

// SplitMix64, which gives the same numbers on every machine. The standard distributions and std::shuffle don't.
class Random {
public:
  explicit Random(std::string_view seed);

  std::uint64_t Next();
  int Below(int limit) { return int(Next() % std::uint64_t(limit)); }

  const auto& Pick(const std::ranges::random_access_range auto& items) { return items[Below(int(std::size(items)))]; }
  void Shuffle(std::ranges::random_access_range auto& items) {
    for (int left = int(std::size(items)); left > 1; --left) std::swap(items[left - 1], items[Below(left)]);
  }

private:
  std::uint64_t state_ = 0;
};

}
