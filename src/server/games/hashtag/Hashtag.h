#pragma once
#include "server/puzzles/Game.h"

namespace Server::Hashtag {

// A regular board needs five moves fewer than this, and a hard one three fewer.
constexpr int MaxMoves = 12;

Game TheGame();

}
