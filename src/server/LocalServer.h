#pragma once
#include <memory>

#include "server/PuzzleServer.h"

namespace Server {

// Starts the server that comes along with one player's game. Nobody serves anybody: the games of a data folder have a
// server each, and all of them write the same file. Null where the settings name a server elsewhere.
std::unique_ptr<PuzzleServer> StartLocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                                               const std::string& player, RegisterCalls developerCalls = nullptr);

}
