#include <iostream>

#include "mirel/app/Program.h"
#include "platform/files/ProgramFolders.h"
#include "server/LocalServer.h"

int main(int count, char** values) {
  try {
    auto folders =
        Platform::ProgramFolders::Find(values[0], std::span<const char* const>(values + 1, std::size_t(count - 1)));
    Server::LocalServer server(folders.Assets, folders.Data);
    Mirel::Program({.Assets = folders.Assets, .Data = folders.Data, .ServerUrl = server.Url}).Run();
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
