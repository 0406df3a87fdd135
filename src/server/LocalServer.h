#pragma once
#include <filesystem>
#include <memory>

#include "platform/files/FolderLock.h"
#include "server/PuzzleServer.h"
#include "server/ServerFolder.h"
#include "wire/Account.h"

namespace Server {

// The server that comes along with the game that has this data folder open. Where the settings name a server elsewhere
// there is none.
class LocalServer {
public:
  LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
              RegisterCalls developerCalls = nullptr);
  ~LocalServer();

  std::string Url;  // empty when there is none
  // The game's own documents say who plays here. If they are gone, this is the account that the server found.
  std::optional<Wire::PlayerRegisterModel> LostPlayer;

private:
  bool Start(int port);
  void FindPlayer(const std::filesystem::path& documents);

  const ServerFolder folder_;
  std::unique_ptr<FolderLock> folderLock_;  // against a server that runs without a game
  ServerSettings settings_;
  std::unique_ptr<PuzzleServer> server_;
};

}
