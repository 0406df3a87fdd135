#include "server/LocalServer.h"

#include "pelto/settings/ResponseKey.h"
#include "pelto/settings/Sections.h"
#include "platform/files/RequireWritable.h"
#include "platform/log/Log.h"
#include "platform/net/HttpRequest.h"
#include "platform/text/Numbers.h"
#include "server/MissingPlayer.h"

namespace Server {

// A copy may have been put into the game's folder instead of in its place.
static void RequireNoCopyBelow(const std::filesystem::path& data) {
  auto place = std::filesystem::weakly_canonical(data);
  auto copy = place / place.filename();
  if (!std::filesystem::exists(ResponseKeyFile(copy))) return;
  throw std::runtime_error(
      fmt::format("Your game lies one folder too deep: move all that is in {} to {}. To begin anew, start with --data "
                  "and another folder.",
                  copy.string(), place.string()));
}

static int PortOf(std::string_view url) { return ReadNumber<int>(url.substr(url.rfind(':') + 1)).value_or(0); }

LocalServer::LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                         RegisterCalls developerCalls)
    : folder_(data) {
  auto text = Files(assets / "pelto").ReadText("appsettings.json");
  if (!text) return;  // the game will say so
  auto settings = AppSettings(*text).Get<PeltoSettings>();
  auto& named = settings->BaseUrl;
  if (!IsThisMachine(named)) return;

  auto documents = data / settings->PrivateName / "dm";
  bool hasDocuments = std::filesystem::exists(documents);
  if (hasDocuments)
    folder_.RequireDatabase();
  else if (!folder_.HasDatabase())
    RequireNoCopyBelow(data);
  if (auto error = MakeFolder(folder_.Path, Access::OwnerOnly)) throw std::system_error(error, folder_.Path.string());
  folderLock_ = RequireUnused(folder_.Path);

  settings_ = {.Data = folder_.Path, .Assets = assets, .CipherKey = LoadResponseKey(ResponseKeyFile(data), named)};
  settings_.DeveloperCalls = developerCalls;
  if (folder_.Address()) folder_.RetireAddress();  // after a crash
  // Guests who play on while their host is away know his pages by their old address. Another player's server may listen
  // there, or where the settings say.
  auto last = folder_.LastAddress();
  if ((last && Start(PortOf(*last))) || Start(PortOf(named)) || Start(0)) Url = server_->Url();
  FindPlayer(documents);
}

LocalServer::~LocalServer() {
  if (!server_) return;
  server_.reset();
  if (!folderLock_->WasReplaced()) folder_.RetireAddress();  // else it may be that of another game
}

void LocalServer::FindPlayer(const std::filesystem::path& documents) {
  if (std::filesystem::exists(documents) && !LacksPlayer(documents)) return;
  LostPlayer = server_->OpenOnlyAccount();
  if (!LostPlayer && server_->CountAccounts() > 0) throw MissingPlayer(documents);
}

bool LocalServer::Start(int port) {
  settings_.Port = port;
  server_ = std::make_unique<PuzzleServer>(settings_);
  if (!server_->Start()) return false;
  folder_.SaveAddress(server_->Url());
  return true;
}

}
