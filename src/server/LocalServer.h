#pragma once
#include <filesystem>
#include <memory>
#include <thread>

#include "server/PuzzleServer.h"
#include "server/ServerFolder.h"

namespace Server {

// The server that comes along with the game: one for each data folder. A second game on the same folder
// goes to the server of the first, and takes its place when that one is closed. Where the settings name a server
// elsewhere there is none.
class LocalServer {
public:
  LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
              RegisterCalls developerCalls = nullptr);
  ~LocalServer();

  std::string Url;  // empty when there is none

private:
  bool Start(int port);
  void TakeOver(std::stop_token, int port);

  const ServerFolder folder_;
  ServerSettings settings_;
  std::unique_ptr<FolderLock> folderLock_;
  std::unique_ptr<PuzzleServer> server_;
  std::jthread takeOverThread_;
};

}
