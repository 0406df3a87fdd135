#include "server/LocalServer.h"

#include "pelto/settings/ResponseKey.h"
#include "pelto/settings/Sections.h"
#include "platform/files/FolderLock.h"
#include "platform/net/HttpRequest.h"

namespace Server {

std::unique_ptr<PuzzleServer> StartLocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
                                               const std::string& player, RegisterCalls developerCalls) {
  auto text = Files(assets / "pelto").ReadText("appsettings.json");
  if (!text) return nullptr;  // the game reports the missing file itself
  auto address = AppSettings(*text).Get<PeltoSettings>()->BaseUrl;
  if (!IsThisMachine(address)) return nullptr;

  auto folder = data / "server";
  if (auto error = MakeFolder(folder, Access::OwnerOnly)) throw std::system_error(error, folder.string());
  // If two windows open at the same time, only one of them creates the key and the database file.
  FolderLock oneAtATime(folder);
  ServerSettings settings{.Folder = folder, .Assets = assets, .PlayerFolder = player};
  settings.CipherKey = LoadResponseKey(ResponseKeyFile(data), address);
  settings.DeveloperCalls = developerCalls;
  auto server = std::make_unique<PuzzleServer>(settings);
  server->Start();
  return server;
}

}
