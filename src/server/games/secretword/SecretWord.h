/*
 * Declares the function that returns this game to the server.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::SecretWord {

Game TheGame();

}
