#pragma once
#include <span>

#include "server/puzzles/Game.h"

namespace Server {

struct Call;

// Returns all games, in the order in which the home screen shows them.
std::span<const Game> Games();
const Game& GameOf(Wire::PuzzleType);  // `type` must be a game

std::vector<Wire::PuzzleType> GamesOffered(const Call&);

}
