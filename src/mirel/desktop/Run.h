#pragma once
#include <span>

#include "mirel/app/Program.h"
#include "server/PuzzleServer.h"

namespace Mirel::Desktop {

// The tools that a development build adds to the game and to its server.
struct Development {
  decltype(ProgramOptions::DeveloperTools) Tools;
  Server::RegisterCalls ServerCalls = nullptr;
};

// Starts the server and plays the game until its window is closed. Returns the program's exit code. The first word is
// the program's name. CommandLine describes the others.
int Run(std::span<const char* const> words, const Development& = {});

}
