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

// Plays until the window is closed, and returns the exit code. The first word is the program's name.
int Run(std::span<const char* const> words, const Development& = {});

}
