/*
 * Declares the function that hands the WordChain game to its caller.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::WordChain {

Game TheGame();

}
