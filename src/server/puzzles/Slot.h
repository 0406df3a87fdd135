#pragma once
#include <compare>

#include "server/Server.h"
#include "wire/puzzle/PuzzleType.h"

namespace Server {

enum class Mode { Regular = 1, Unlimited = 2, Hard = 3 };

// The place of a puzzle in the calendar or in a game's unlimited series. A player can complete each slot once.
struct Slot {
  bool IsDaily() const { return Mode != Mode::Unlimited; }
  auto operator<=>(const Slot&) const = default;

  Wire::PuzzleType Game{};
  Server::Mode Mode{};
  int Number = 0;  // the `Day`, or the number of earlier puzzles in an unlimited series
};

}
