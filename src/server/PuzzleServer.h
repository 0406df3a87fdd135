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
  std::filesystem::path Data;                    // what the server keeps, readable by its owner only
  std::filesystem::path Assets;                  // what ships with the game
  std::optional<std::filesystem::path> Content;  // laid out like `Assets`; puzzles are made of its words instead
  int Port = 0;                                  // 0 is any free one
  std::optional<DateTime> Date;                  // the day it takes for today
  // The name of the one player whose game asks this server, empty for the first player. None if several ask it.
  std::optional<std::string> PlayerFolder;
  bool Compress = false;
  std::optional<Guid> CipherKey;           // with one, answers are enciphered
  RegisterCalls DeveloperCalls = nullptr;  // of a development build
};

// The server that comes along. It runs beside the game or inside it, and answers this machine only.
class PuzzleServer {
public:
  explicit PuzzleServer(ServerSettings);
  ~PuzzleServer();

  // False if the port is taken. After `Stop` it listens on the same port again. Throws a message for the player if the
  // saved progress can't be opened.
  bool Start();
  void Stop();

  std::string Url() const { return pages_.Host; }

  // For tests and the driver. The game learns of a new configuration or level at its next login.
  void SetDate(DateTime today);
  bool Configure(std::string_view path, std::string_view value);  // "Ads.Banner.Enabled", "true"; false if it is wrong
  void RaiseLevel(int level);                                     // of every player below it, without the prizes
  void SetCoins(int coins);                                       // of every player
  void RewritePage(std::string_view path, std::string text) { pages_.Rewrite(path, std::move(text)); }
  int CountAccounts();

  FaultList Faults;

private:
  HttpAnswer Respond(const HttpQuestion&);
  HttpAnswer Route(const HttpQuestion&, std::string_view path);
  void Encode(HttpAnswer&) const;

  ServerSettings settings_;
  std::unique_ptr<const Pelto::Crypto> cipher_;  // made once: deriving its key takes longer than most calls
  Content shipped_, content_;
  Pages pages_;
  std::unique_ptr<Api> api_;
  HttpListener listener_;
};

}
