#pragma once
#include "server/puzzles/Game.h"

namespace Server::Crossword {

Game Traditional();  // 9 x 9; hard: 11 x 11
Game Mini();         // 5 x 5 with four blocks; hard: with two

}
