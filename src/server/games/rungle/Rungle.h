/*
 * Declares the function that returns the rules of Rungle as a Game.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::Rungle {

Game TheGame();

}
