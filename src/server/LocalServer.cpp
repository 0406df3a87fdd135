#include "server/LocalServer.h"

#include <fstream>

#include "pelto/settings/ResponseKey.h"
#include "pelto/settings/Sections.h"
#include "platform/log/Log.h"
#include "platform/net/HttpRequest.h"
#include "platform/text/Numbers.h"

namespace Server {

static int PortOf(std::string_view url) { return ReadNumber<int>(url.substr(url.rfind(':') + 1)).value_or(0); }

LocalServer::LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                         RegisterCalls developerCalls) {
  auto text = Files(assets / "pelto").ReadText("appsettings.json");
  if (!text) return;  // the game will say so
  auto named = AppSettings(*text).Get<PeltoSettings>()->BaseUrl;
  if (!IsThisMachine(named)) return;

  auto folder = data / "server", address = folder / "address";
  if (auto error = MakeFolder(folder, Access::OwnerOnly)) throw std::system_error(error, folder.string());
  settings_ = {.Data = folder, .Assets = assets, .CipherKey = LoadResponseKey(ResponseKeyFile(data), named)};
  settings_.DeveloperCalls = developerCalls;
  folderLock_ = FolderLock::Try(folder);
  if (!folderLock_) {
    Url = ReadWholeFile(address).value_or(named);
    takeOverThread_ = std::jthread([this, port = PortOf(Url)](std::stop_token stop) { TakeOver(stop, port); });
  } else if (Start(PortOf(named)) || Start(0)) {  // another player's server may listen where the settings say
    Url = server_->Url();
    std::ofstream(address) << Url;
  }
}

bool LocalServer::Start(int port) {
  settings_.Port = port;
  server_ = std::make_unique<PuzzleServer>(settings_);
  return server_->Start();
}

void LocalServer::TakeOver(std::stop_token stop, int port) {
  std::mutex mutex;
  std::condition_variable_any ended;
  std::unique_lock lock(mutex);
  while (!stop.stop_requested() && !(folderLock_ = FolderLock::Try(settings_.Data)))
    ended.wait_for(lock, stop, std::chrono::milliseconds(200), [] { return false; });
  if (!folderLock_ || stop.stop_requested()) return;
  try {
    Start(port);
  } catch (...) { Log::Exception(std::current_exception(), "while taking over the server"); }
}

std::string JoinServerOf(const std::filesystem::path& hostData, const std::filesystem::path& data) {
  auto address = ReadWholeFile(hostData / "server" / "address");
  if (!address) throw std::runtime_error(fmt::format("No game runs with the folder {}.", hostData.string()));
  if (auto error = MakeFolder(data, Access::OwnerOnly)) throw std::system_error(error, data.string());
  if (!std::filesystem::equivalent(hostData, data))
    std::filesystem::copy_file(ResponseKeyFile(hostData), ResponseKeyFile(data),
                               std::filesystem::copy_options::overwrite_existing);
  return *address;
}

}
