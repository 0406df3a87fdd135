#pragma once
#include <memory>

#include "server/PuzzleServer.h"

namespace Server {

// Starts the server for one player's game. Every open game has its own server, and all servers of a data folder use the
// same database file. Returns null if the settings name a server elsewhere.
std::unique_ptr<PuzzleServer> StartLocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                                               const std::string& player, RegisterCalls developerCalls = nullptr);

}
