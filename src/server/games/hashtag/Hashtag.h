#pragma once
#include "server/puzzles/Game.h"

namespace Server::Hashtag {

// Five more than a regular board needs, three more than a hard one.
constexpr int MaxMoves = 12;

Game TheGame();

}
