#include "server/LocalServer.h"

#include "pelto/settings/ResponseKey.h"
#include "pelto/settings/Sections.h"
#include "platform/net/HttpRequest.h"
#include "platform/text/Numbers.h"

namespace Server {

std::unique_ptr<PuzzleServer> StartLocalServer(const std::filesystem::path& assets, const std::filesystem::path& data) {
  auto text = Files(assets / "pelto").ReadText("appsettings.json");
  if (!text) return nullptr;  // the game will say so
  auto url = AppSettings(*text).Get<PeltoSettings>()->BaseUrl;
  auto port = ReadNumber<int>(std::string_view(url).substr(url.rfind(':') + 1));
  if (!IsThisMachine(url) || !port) return nullptr;

  auto key = LoadResponseKey(ResponseKeyFile(data), url);
  auto server = std::make_unique<PuzzleServer>(
      ServerSettings{.Data = data / "server", .Assets = assets, .Port = *port, .CipherKey = key});
  return server->Start() ? std::move(server) : nullptr;
}

}
