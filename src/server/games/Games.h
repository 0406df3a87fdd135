#pragma once
#include <span>

#include "server/puzzles/Game.h"

namespace Server {

// The games of a day, in the order of the home screen.
std::span<const Game> Games();

}
