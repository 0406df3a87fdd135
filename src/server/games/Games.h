#pragma once
#include <span>

#include "server/puzzles/Game.h"

namespace Server {

struct Call;

// The games of a day, in the order of the home screen.
std::span<const Game> Games();
const Game& GameOf(Wire::PuzzleType);  // one of them

// Those that the caller's language has the words for.
std::vector<Wire::PuzzleType> GamesOffered(const Call&);

}
