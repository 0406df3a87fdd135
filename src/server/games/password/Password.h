/*
 * Offers the password game to the server as a Game.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::Password {

Game TheGame();

}
