#include <iostream>

#include "mirel/app/Program.h"
#include "platform/files/ProgramFolders.h"
#include "server/LocalServer.h"

namespace {

std::string LinkAmong(std::span<const char* const> arguments) {
  for (std::string_view argument : arguments)
    if (argument.starts_with("https://") || argument.starts_with("http://")) return std::string(argument);
  return {};
}

}

int main(int count, char** values) {
  try {
    std::span<const char* const> arguments(values + 1, std::size_t(count - 1));
    auto folders = Platform::ProgramFolders::Find(values[0], arguments);
    Server::LocalServer server(folders.Assets, folders.Data);
    Mirel::Program(
        {.Assets = folders.Assets, .Data = folders.Data, .ServerUrl = server.Url, .Link = LinkAmong(arguments)})
        .Run();
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
