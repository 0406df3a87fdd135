#pragma once
#include <memory>

#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"
#include "server/content/Pages.h"
#include "server/http/Faults.h"
#include "server/http/HttpListener.h"

namespace Pelto {
class Crypto;
}

namespace Server {

class Api;
class Registry;

using RegisterCalls = void (*)(Registry&);

struct ServerSettings {
  std::filesystem::path Folder;                  // the folder for the server's files, which only its owner can read
  std::filesystem::path Assets;                  // the folder with the files that ship with the game
  std::optional<std::filesystem::path> Content;  // a folder like `Assets`, from which puzzles are made instead
  int Port = 0;                                  // 0 takes any free port
  std::optional<DateTime> Date;                  // the server's date, if it isn't today's
  // The player whose game uses this server: empty for the first player, unset if several players use the server.
  std::optional<std::string> PlayerFolder;
  bool Compress = false;
  std::optional<Guid> CipherKey;  // if it is set, answers are enciphered
  RegisterCalls DeveloperCalls = nullptr;
};

// The puzzle server. It runs inside the game and answers only programs on this machine.
class PuzzleServer {
public:
  explicit PuzzleServer(ServerSettings);
  ~PuzzleServer();

  // Returns false if the port is taken. Throws a message for the player if the saved progress can't be opened.
  bool Start();
  void Stop();

  std::string Url() const { return pages_.Host; }

  // Tests and the driver use these functions. The game gets a new configuration or level at its next login.
  void SetDate(DateTime today);
  // Takes "Ads.Banner.Enabled" and "true", for example; returns false if one of them is wrong.
  bool Configure(std::string_view path, std::string_view value);
  void RaiseLevel(int level);  // raises all players below that level, without giving them the prizes
  void SetCoins(int coins);    // sets the coins of all players
  void RewritePage(std::string_view path, std::string text) { pages_.Rewrite(path, std::move(text)); }
  int CountAccounts();

  FaultList Faults;

private:
  HttpAnswer Respond(const HttpQuestion&);
  HttpAnswer Route(const HttpQuestion&, std::string_view path);
  void Encode(HttpAnswer&) const;

  ServerSettings settings_;
  std::unique_ptr<const Pelto::Crypto> cipher_;  // kept, because deriving its key takes longer than most calls
  Content shipped_, content_;
  Pages pages_;
  std::unique_ptr<Api> api_;
  HttpListener listener_;
};

}
