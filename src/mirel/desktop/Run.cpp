#include "mirel/desktop/Run.h"

#include <iostream>

#include "platform/files/ProgramFolders.h"
#include "server/LocalServer.h"

namespace Mirel::Desktop {

namespace {

std::string LinkAmong(std::span<const char* const> arguments) {
  for (std::string_view argument : arguments)
    if (argument.starts_with("https://") || argument.starts_with("http://")) return std::string(argument);
  return {};
}

// The folder that follows "--join": that of another game, whose server this one is to use.
const char* HostFolder(std::span<const char* const> arguments) {
  auto option = std::ranges::find(arguments, std::string_view("--join"));
  if (option == arguments.end()) return nullptr;
  if (option + 1 == arguments.end()) throw std::runtime_error("--join needs a folder.");
  return option[1];
}

}

int Run(std::span<const char* const> commandLine, const Development& development) {
  try {
    auto arguments = commandLine.subspan(1);
    auto folders = ProgramFolders::Find(commandLine.front(), arguments);
    ProgramOptions options{.Assets = folders.Assets, .Data = folders.Data, .Link = LinkAmong(arguments)};
    options.DeveloperTools = development.Tools;

    std::optional<Server::LocalServer> server;
    if (auto* host = HostFolder(arguments))
      options.ServerUrl = Server::JoinServerOf(host, folders.Data);
    else
      options.ServerUrl = server.emplace(folders.Assets, folders.Data, development.ServerCalls).Url;

    Program(options).Run();
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
  }
}

}
