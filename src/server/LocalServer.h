#pragma once
#include <filesystem>
#include <memory>
#include <thread>

#include "platform/files/FolderLock.h"
#include "server/PuzzleServer.h"

namespace Server {

// The server that comes along with the game: one for each data folder. A second game on the same folder
// goes to the server of the first, and takes its place when that one is closed. Where the settings name a server
// elsewhere there is none.
class LocalServer {
public:
  LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data,
              RegisterCalls developerCalls = nullptr);

  std::string Url;  // empty when there is none

private:
  bool Start(int port);
  void TakeOver(std::stop_token, int port);

  ServerSettings settings_;
  std::unique_ptr<FolderLock> folderLock_;
  std::unique_ptr<PuzzleServer> server_;
  std::jthread takeOverThread_;  // last, so that it is joined before the other members are destroyed
};

// For a second player on this machine. Gives the game in `data` the key of the server that runs for the game in
// `hostData`, and returns that server's address. Throws if no game has run there.
std::string JoinServerOf(const std::filesystem::path& hostData, const std::filesystem::path& data);

}
