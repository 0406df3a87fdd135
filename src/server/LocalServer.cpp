#include "server/LocalServer.h"

#include "pelto/settings/ResponseKey.h"
#include "pelto/settings/Sections.h"
#include "platform/log/Log.h"
#include "platform/net/HttpRequest.h"
#include "platform/text/Numbers.h"

namespace Server {

static int PortOf(std::string_view url) { return ReadNumber<int>(url.substr(url.rfind(':') + 1)).value_or(0); }

LocalServer::LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                         RegisterCalls developerCalls)
    : folder_(data) {
  auto text = Files(assets / "pelto").ReadText("appsettings.json");
  if (!text) return;  // the game will say so
  auto settings = AppSettings(*text).Get<PeltoSettings>();
  auto& named = settings->BaseUrl;
  if (!IsThisMachine(named)) return;

  if (std::filesystem::exists(data / settings->PrivateName)) folder_.RequireDatabase();
  if (auto error = MakeFolder(folder_.Path, Access::OwnerOnly)) throw std::system_error(error, folder_.Path.string());

  // Of two games that start together the first makes the key: the other waits for its address.
  folderLock_ = folder_.LockUnlessServed();
  settings_ = {.Data = folder_.Path, .Assets = assets, .CipherKey = LoadResponseKey(ResponseKeyFile(data), named)};
  settings_.DeveloperCalls = developerCalls;
  if (!folderLock_) {
    Url = folder_.Address().value_or(named);
    takeOverThread_ = std::jthread([this, port = PortOf(Url)](std::stop_token stop) { TakeOver(stop, port); });
    return;
  }
  // Guests who play on while their host is away look for him where he was. Another player's server may listen there, or
  // where the settings say.
  auto last = folder_.LastAddress();
  if ((last && Start(PortOf(*last))) || Start(PortOf(named)) || Start(0)) Url = server_->Url();
}

LocalServer::~LocalServer() {
  takeOverThread_ = {};
  server_.reset();
  if (folderLock_) folder_.RetireAddress();
}

bool LocalServer::Start(int port) {
  settings_.Port = port;
  server_ = std::make_unique<PuzzleServer>(settings_);
  if (!server_->Start()) return false;
  folder_.SaveAddress(server_->Url());
  return true;
}

void LocalServer::TakeOver(std::stop_token stop, int port) {
  std::mutex mutex;
  std::condition_variable_any ended;
  std::unique_lock lock(mutex);
  while (!stop.stop_requested() && !(folderLock_ = FolderLock::Try(folder_.Path)))
    ended.wait_for(lock, stop, std::chrono::milliseconds(200), [] { return false; });
  if (!folderLock_ || stop.stop_requested()) return;
  try {
    Start(port);
  } catch (...) { Log::Exception(std::current_exception(), "while taking over the server"); }
}

}
