#pragma once
#include <filesystem>
#include <memory>
#include <thread>

#include "platform/files/FolderLock.h"
#include "server/PuzzleServer.h"

namespace Server {

// The server that comes along with the game: one for each folder of a player's things. A second game on the same folder
// goes to the server of the first, and takes its place when that one is closed. Where the settings name a server
// elsewhere there is none.
class LocalServer {
public:
  LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data);

  std::string Url;  // empty when there is none

private:
  bool Start(int port);
  void TakeOver(std::stop_token, int port);

  ServerSettings Settings;
  std::unique_ptr<FolderLock> Door;
  std::unique_ptr<PuzzleServer> Own;
  std::jthread Heir;  // last: it ends before the rest goes
};

}
