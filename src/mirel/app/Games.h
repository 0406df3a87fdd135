/*
 * Declares the one list from which the games' scenes and services are made.
 */
#pragma once
#include "mirel/play/Game.h"

namespace Mirel {

std::span<const Play::Game> AllGames();

}
