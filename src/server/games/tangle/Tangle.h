/*
 * Declares the function that hands the Tangle game to its caller.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::Tangle {

Game TheGame();

}
