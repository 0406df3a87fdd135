/*
 * Declares the function that returns the rules of Permuto as a Game.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::Permuto {

Game TheGame();

}
