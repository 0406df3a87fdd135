#pragma once
#include <memory>

#include "server/PuzzleServer.h"

namespace Server {

// All servers of a data folder use the same database file. Returns null if the settings name a server elsewhere.
std::unique_ptr<PuzzleServer> StartLocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                                               const std::string& player, RegisterCalls developerCalls = nullptr);

}
