#pragma once
#include <span>
#include <string_view>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/text/TextKey.h"

namespace Mirel {

// What can be said of a game without its code.
struct GameFacts {
  PuzzleType Type;
  std::string_view Name;  // of its icon and its colour in the design system, and in scripts
  TextKey Title;
};

std::span<const GameFacts> AllGameFacts();  // in the order of PuzzleType
const GameFacts& FactsOf(PuzzleType);       // an error for what is no game

}
