/*
 * Runs the puzzle server from the command line until SIGINT or SIGTERM arrives. `main` blocks
 * these signals, reads the settings, checks the data folder, starts the server and then sleeps in
 * `WaitForGoodbye`. A standard exception on the way is logged and gives exit code 1.
 */
#include <csignal>

#include "pelto/settings/ResponseKey.h"
#include "platform/files/ProgramFolders.h"
#include "platform/files/RequireWritable.h"
#include "platform/log/Log.h"
#include "platform/text/Numbers.h"
#include "server/PuzzleServer.h"

using namespace Server;

namespace {

constexpr auto Usage = "server --port N --data DIR [--date YYYY-MM-DD] [--key FILE] [--gzip]";

// Finds options by name in any order. A value is simply the next word, even if that is another
// option: after "--date --gzip" the date is "--gzip". `Words` points into the arguments of `main`
// and copies nothing.
struct Arguments {
  std::span<const char* const> Words;

  bool Has(std::string_view name) const { return std::ranges::find(Words, name) != Words.end(); }
  std::optional<std::string_view> After(std::string_view name) const {
    auto found = std::ranges::find(Words, name);
    if (found == Words.end() || found + 1 == Words.end()) return {};
    return *(found + 1);
  }
};

std::optional<ServerSettings> SettingsFrom(const Arguments& arguments) {
  auto folders = ProgramFolders::Find("mirel-server", arguments.After("--data").value_or(""));
  ServerSettings settings{.Data = folders.Data, .Assets = folders.Assets, .Compress = arguments.Has("--gzip")};

  // Without "--port" the number is 0. A word that is no number leads to the usage text.
  auto port = ReadNumber<int>(arguments.After("--port").value_or("0"));
  if (!port || !arguments.Has("--data")) return {};
  settings.Port = *port;

  // A date or key that was given but can't be read stops the start, instead of being ignored.
  if (arguments.Has("--date") && !(settings.Date = DateTime::Parse(arguments.After("--date").value_or("")))) return {};
  if (arguments.Has("--key") && !(settings.CipherKey = ReadResponseKey(arguments.After("--key").value_or(""))))
    return {};
  return settings;
}

void WaitForGoodbye(const sigset_t& goodbyes) {
  // A signal that came during the start is still pending, because it was blocked, and ends this
  // wait at once.
  int signal = 0;
  ::sigwait(&goodbyes, &signal);
}

}

int main(int count, char** words) try {
  // This must come before the server starts, because new threads inherit the set of blocked
  // signals from their creator.
  sigset_t goodbyes;
  sigemptyset(&goodbyes);
  sigaddset(&goodbyes, SIGINT);
  sigaddset(&goodbyes, SIGTERM);
  // Blocked for all threads, so that only `WaitForGoodbye` receives these signals.
  ::pthread_sigmask(SIG_BLOCK, &goodbyes, nullptr);

  auto settings = SettingsFrom({std::span(words, std::size_t(count)).subspan(1)});
  if (!settings) throw std::invalid_argument(Usage);

  RequireWritable(settings->Data);
  PuzzleServer server(*settings);
  if (!server.Start()) throw std::runtime_error(fmt::format("Port {} is taken", settings->Port));
  Log::Info("The puzzle server listens at {}", server.Url());
  WaitForGoodbye(goodbyes);
  return 0;
} catch (const std::exception& error) {
  Log::Error("{}", error.what());
  return 1;
}
