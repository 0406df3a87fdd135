/*
 * Gives the table of games its entry for this game.
 */
#pragma once
#include "server/puzzles/Game.h"

namespace Server::Consensus {

Game TheGame();

}
