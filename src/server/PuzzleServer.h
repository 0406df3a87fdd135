#pragma once
#include "platform/data/Guid.h"
#include "platform/files/Files.h"
#include "server/api/Api.h"
#include "server/http/Faults.h"
#include "server/http/HttpListener.h"
#include "server/http/Pages.h"

namespace Server {

struct ServerSettings {
  std::filesystem::path Data;    // what the server keeps, for its owner's eyes only
  std::filesystem::path Assets;  // what ships with the game
  int Port = 0;                  // 0 is any free one
  std::optional<DateTime> Date;  // the day it takes for today
  bool Compress = false;
  std::optional<Guid> CipherKey;  // with one, answers are enciphered
};

// The server that comes along. It runs beside the game or inside it, and answers this machine only.
class PuzzleServer {
public:
  explicit PuzzleServer(ServerSettings);
  ~PuzzleServer();

  bool Start();  // false when the port is taken; started again, it is where it was
  void Stop();

  std::string Url() const { return Texts.Host; }

  FaultList Faults;  // for tests

private:
  HttpAnswer Respond(const HttpQuestion&);
  HttpAnswer AnswerTo(const HttpQuestion&, std::string_view path);
  void Encode(HttpAnswer&) const;

  ServerSettings Settings;
  Pages Texts;
  Api Calls;
  HttpListener Listener;
};

}
