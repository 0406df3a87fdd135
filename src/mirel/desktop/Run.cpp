#include "mirel/desktop/Run.h"

#include <iostream>

#include "mirel/desktop/CommandLine.h"
#include "platform/files/ProgramFolders.h"
#include "platform/files/RequireWritable.h"
#include "platform/log/Log.h"
#include "server/GuestFolder.h"
#include "server/LocalServer.h"

namespace Mirel::Desktop {

static void LogErrorsOnly() {
  Log::ListenWith([](const LogOrigin& origin, std::string_view text) {
    if (origin.Type != LogType::Log && origin.Type != LogType::Warning) Log::ToConsole(origin, text);
  });
}

int Run(std::span<const char* const> words, const Development& development) {
  try {
    CommandLine asked(words.subspan(1));
    if (asked.AsksForHelp) {
      std::cout << CommandLine::Help;
      return 0;
    }
    std::setvbuf(stdout, nullptr, _IOLBF, 0);  // whoever reads the log along sees each line at once
    if (!asked.LogsEverything) LogErrorsOnly();

    auto folders = ProgramFolders::Find(words.front(), words.subspan(1));
    ProgramOptions options{.Assets = folders.Assets, .Data = folders.Data, .Link = asked.Link};
    options.Quiet = !asked.LogsEverything;
    options.DeveloperTools = development.Tools;

    RequireWritable(folders.Data);
    auto folderLock = RequireUnused(folders.Data);
    for (auto* part : {"pelto", "server", "sign-in", "response.key", "host"}) RequireWritableFiles(folders.Data / part);
    std::optional<Server::LocalServer> server;
    Server::GuestFolder guest(folders.Data);
    if (auto host = asked.Host ? asked.Host : guest.Host())
      options.ServerUrl = guest.Join(*host);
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
