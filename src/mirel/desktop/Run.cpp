/*
 * Starts the desktop program: reads the arguments, finds the folders, locks the player's folder,
 * starts the local server and runs the game until it ends. Failures in these steps arrive as
 * exceptions in Run(), which prints them and returns 1.
 */
#include "mirel/desktop/Run.h"

#include <unistd.h>

#include <iostream>

#include "mirel/desktop/CommandLine.h"
#include "mirel/desktop/ErrorWindow.h"
#include "platform/device/Outside.h"
#include "platform/files/ProgramFolders.h"
#include "platform/files/RequireWritable.h"
#include "platform/log/Log.h"
#include "server/LocalServer.h"

namespace Mirel::Desktop {

static void LogErrorsOnly() {
  Log::ListenWith([](const LogOrigin& origin, std::string_view text) {
    if (origin.Type != LogType::Log && origin.Type != LogType::Warning) Log::ToConsole(origin, text);
  });
}

static void Play(ProgramOptions options, Server::RegisterCalls developerCalls) {
  auto& data = options.Data;
  auto playerFolder = PlayerFolder(data, options.Player);
  RequireWritable(playerFolder);
  // Held until this function returns, so no second window can use the same player's folder while
  // the game runs.
  auto folderLock = RequireUnused(playerFolder);

  auto server = Server::StartLocalServer(options.Assets, data, options.Player, developerCalls);
  if (server) options.ServerUrl = server->Url();
  // Linux's link to the running executable, so it works however the program was called.
  auto program = std::filesystem::canonical("/proc/self/exe");
  options.OpenWindow = [program, data](const std::string& player, const std::string& link) {
    // The lock from this test is a temporary and is released at once, so the new process can take
    // it.
    if (!FolderLock::Try(PlayerFolder(data, player))) return false;  // the player's window is open already
    Outside::Start({program, "--data", data, "--player", player, link});
    return true;
  };
  Program(options).Run();
}

int Run(std::span<const char* const> words, const Development& development) {
  // Declared outside the try block, so the handler can see how far the start got. Without an
  // assets folder no error window is tried.
  ProgramOptions options;
  try {
    // Skips the program's name, so `words` must have at least one element.
    CommandLine asked(words.subspan(1));
    if (asked.AsksForHelp) {
      std::cout << CommandLine::Help;
      return 0;
    }
    std::setvbuf(stdout, nullptr, _IOLBF, 0);  // each line of the log is written at once, even into a pipe
    if (!asked.LogsEverything) LogErrorsOnly();

    auto folders = ProgramFolders::Find(development.Tools ? "mirel-dev" : "mirel", asked.Data);
    options = {.Assets = folders.Assets, .Data = folders.Data, .Player = asked.Player, .Link = asked.Link};
    options.Quiet = !asked.LogsEverything;
    options.DeveloperTools = development.Tools;
    Play(options, development.ServerCalls);
    return 0;
  } catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    // Someone at a terminal has already read the message there. The window is for a start without
    // one, such as from an icon.
    bool hasTerminal = ::isatty(STDERR_FILENO);
    if (!hasTerminal && !options.Assets.empty()) ShowError(options, error.what());
    return 1;
  }
}

}
