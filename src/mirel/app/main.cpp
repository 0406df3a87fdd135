/*
 * Runs the game together with a server. It finds the folders, takes the server's address either
 * from a LocalServer of its own or from the game named by "--join", and runs Program until the
 * window is closed. An exception on the way ends in one message on the error stream and exit code
 * 1.
 */
#include <iostream>

#include "mirel/app/Program.h"
#include "platform/files/ProgramFolders.h"
#include "server/LocalServer.h"

namespace {

// The first web address wins; without one the link is empty and Program opens none.
std::string LinkAmong(std::span<const char* const> arguments) {
  for (std::string_view argument : arguments)
    if (argument.starts_with("https://") || argument.starts_with("http://")) return std::string(argument);
  return {};
}

// The folder that follows "--join": that of another game, whose server this one is to use.
const char* HostFolder(std::span<const char* const> arguments) {
  // Comparing with a string_view compares the text; two plain char pointers would be compared by
  // address.
  auto option = std::ranges::find(arguments, std::string_view("--join"));
  if (option == arguments.end()) return nullptr;
  if (option + 1 == arguments.end()) throw std::runtime_error("--join needs a folder.");
  return option[1];
}

}

int main(int count, char** values) {
  try {
    std::span<const char* const> arguments(values + 1, std::size_t(count - 1));
    auto folders = Platform::ProgramFolders::Find(values[0], arguments);
    // Declared outside the choice below so that a server started here outlives the Program that
    // talks to it. With "--join" it stays empty.
    std::optional<Server::LocalServer> server;
    auto* host = HostFolder(arguments);
    auto url = host ? Server::JoinServerOf(host, folders.Data) : server.emplace(folders.Assets, folders.Data).Url;
    Mirel::Program({.Assets = folders.Assets, .Data = folders.Data, .ServerUrl = url, .Link = LinkAmong(arguments)})
        .Run();
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}
