#pragma once
#include "server/Server.h"

namespace Server::Crossword {}

// Makes the crosswords that ship with the server. Neither the server nor the game links it.
namespace Grids {
using namespace Server;
using namespace Server::Crossword;
}
