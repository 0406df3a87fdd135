#include "mirel/desktop/Run.h"

#include <unistd.h>

#include <csignal>
#include <iostream>

#include "mirel/desktop/CommandLine.h"
#include "mirel/desktop/ErrorWindow.h"
#include "mirel/services/account/PlayerService.h"
#include "pelto/settings/ResponseKey.h"
#include "platform/files/ProgramFolders.h"
#include "platform/files/RequireWritable.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "platform/net/HttpLine.h"
#include "server/GuestFolder.h"
#include "server/LocalServer.h"

namespace Mirel::Desktop {

static void LogErrorsOnly() {
  Log::ListenWith([](const LogOrigin& origin, std::string_view text) {
    if (origin.Type != LogType::Log && origin.Type != LogType::Warning) Log::ToConsole(origin, text);
  });
}

static void AskOnly(const Server::ServerFolder& host) {
  HttpLine::SendWith([host](HttpRequest request) {
    if (IsThisMachine(request.Url)) request.Url = host.Redirect(request.Url);
    return Engine::Current().Only<HttpLine>().Send(std::move(request));
  });
}

static void Play(ProgramOptions options, const CommandLine& asked, Server::RegisterCalls developerCalls) {
  auto& data = options.Data;
  RequireWritable(data);
  auto folderLock = RequireUnused(data);
  for (auto* part : {"pelto", "server", "sign-in", "response.key", "host"}) RequireWritableFiles(data / part);

  std::optional<Server::LocalServer> server;
  Server::GuestFolder guest(data);
  if (auto host = asked.Host ? asked.Host : guest.Host()) {
    options.ServerUrl = guest.Join(*host);
    AskOnly(Server::ServerFolder(guest.Host().value()));
  } else {
    options.ServerUrl = server.emplace(options.Assets, data, developerCalls).Url;
  }
  if (server && server->LostPlayer) {
    Database documents(data / "pelto/dm");
    Account::PlayerService::Keep(documents, *server->LostPlayer);
  }
  Program(options).Run();
}

// In order, as when its window is closed, and not at all when it was started to outlive the terminal.
static void EndWithTerminal() {
  auto before = std::signal(SIGHUP, [](int) { std::raise(SIGTERM); });
  if (before == SIG_IGN) std::signal(SIGHUP, SIG_IGN);
}

// A link to the program opens the same game, whatever the link is called. Links used to have games of their own: those
// go on.
static ProgramFolders FindFolders(std::span<const char* const> words, std::string_view program) {
  auto ofLink = ProgramFolders::Find(words.front(), words.subspan(1));
  bool hasGame = std::filesystem::exists(ResponseKeyFile(ofLink.Data));
  return hasGame ? ofLink : ProgramFolders::Find(program, words.subspan(1));
}

int Run(std::span<const char* const> words, const Development& development) {
  ProgramOptions options;
  try {
    CommandLine asked(words.subspan(1));
    if (asked.AsksForHelp) {
      std::cout << CommandLine::Help;
      return 0;
    }
    EndWithTerminal();
    std::setvbuf(stdout, nullptr, _IOLBF, 0);  // whoever reads the log along sees each line at once
    if (!asked.LogsEverything) LogErrorsOnly();

    auto folders = FindFolders(words, development.Tools ? "mirel-dev" : "mirel");
    options = {.Assets = folders.Assets, .Data = folders.Data, .Link = asked.Link};
    options.Quiet = !asked.LogsEverything;
    options.DeveloperTools = development.Tools;
    Play(options, asked, development.ServerCalls);
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    bool isSeen = ::isatty(STDERR_FILENO);
    if (!isSeen && !options.Assets.empty()) ShowError(options, error.what());
    return 1;
  }
}

}
