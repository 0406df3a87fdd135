// The development build: the game with its developer's tools, and a server that answers their calls.
#include <iostream>

#include "mirel/app/Program.h"
#include "mirel/debug/DeveloperTools.h"
#include "platform/files/ProgramFolders.h"
#include "server/LocalServer.h"
#include "server/debug/Debug.h"

int main(int count, char** values) {
  try {
    auto folders = Platform::ProgramFolders::Find(values[0], std::span<const char* const>(values + 1, std::size_t(count - 1)));
    Server::LocalServer server(folders.Assets, folders.Data, Server::RegisterDebug);
    Mirel::ProgramOptions options{.Assets = folders.Assets, .Data = folders.Data, .ServerUrl = server.Url};
    options.DeveloperTools = Mirel::Debug::DeveloperTools();
    Mirel::Program(options).Run();
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
