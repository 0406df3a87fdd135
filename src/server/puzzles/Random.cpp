/*
 * Derives a repeatable sequence of numbers from a text.
 */
#include "server/puzzles/Random.h"

namespace Server {

// Mixing the state before each byte makes the order of the bytes count.
Random::Random(std::string_view seed) {
  for (unsigned char byte : seed) state_ = Next() ^ byte;
}

std::uint64_t Random::Next() {
  state_ += 0x9E3779B97F4A7C15;
  auto mixed = state_;
  mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
  mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
  return mixed ^ (mixed >> 31);
}

}
