#include "server/LocalServer.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <fstream>

#include "pelto/settings/ResponseKey.h"
#include "pelto/settings/Sections.h"
#include "platform/net/HttpRequest.h"
#include "platform/text/Numbers.h"

namespace Server {

LocalServer::LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data) {
  auto text = Files(assets / "pelto").ReadText("appsettings.json");
  if (!text) return;  // the game will say so
  auto named = AppSettings(*text).Get<PeltoSettings>()->BaseUrl;
  if (!IsThisMachine(named)) return;

  auto folder = data / "server", address = folder / "address";
  if (auto error = MakeFolder(folder, Access::OwnerOnly)) throw std::system_error(error, folder.string());
  Door = ::open(address.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  if (::flock(Door, LOCK_EX | LOCK_NB) != 0) {
    Url = ReadWholeFile(address).value_or(named);
    return;
  }
  Start({.Data = folder,
         .Assets = assets,
         .Port = ReadNumber<int>(std::string_view(named).substr(named.rfind(':') + 1)).value_or(0),
         .CipherKey = LoadResponseKey(ResponseKeyFile(data), named)});
  std::ofstream(address) << Url;
}

// Another player's server may listen where the settings say.
void LocalServer::Start(ServerSettings settings) {
  Own = std::make_unique<PuzzleServer>(settings);
  if (Own->Start()) {
    Url = Own->Url();
  } else if (std::exchange(settings.Port, 0) != 0) {
    Start(std::move(settings));
  }
}

LocalServer::~LocalServer() {
  Own.reset();
  if (Door >= 0) ::close(Door);
}

}
