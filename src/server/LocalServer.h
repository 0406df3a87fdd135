#pragma once
#include <memory>

#include "server/PuzzleServer.h"

namespace Server {

// The server that comes along with the game. None if the game's settings name one elsewhere, or if one answers already.
std::unique_ptr<PuzzleServer> StartLocalServer(const std::filesystem::path& assets, const std::filesystem::path& data);

}
