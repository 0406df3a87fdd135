/*
 * Offers the cryptogram to the server as a Game.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::Cryptogram {

Game TheGame();

}
