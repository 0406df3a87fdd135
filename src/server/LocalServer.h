#pragma once
#include <filesystem>
#include <memory>

#include "server/PuzzleServer.h"

namespace Server {

// The server that comes along with the game: one for each folder of a player's things. A second game on the same folder
// goes to the server of the first. Where the settings name a server elsewhere there is none.
class LocalServer {
public:
  LocalServer(const std::filesystem::path& assets, const std::filesystem::path& data);
  ~LocalServer();

  std::string Url;  // empty when there is none

private:
  void Start(ServerSettings);

  std::unique_ptr<PuzzleServer> Own;
  int Door = -1;  // an open file: closed, the folder is free for the next server
};

}
