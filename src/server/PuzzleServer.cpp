#include "server/PuzzleServer.h"

#include "pelto/api/Crypto.h"
#include "platform/data/Gzip.h"

namespace Server {

namespace {

TimeSpan AheadOfToday(const std::optional<DateTime>& date) {
  if (!date) return {};
  return date->Date() - DateTime::FromSystem(std::chrono::system_clock::now()).ToLocal().Date();
}

// "/api/player/login" and "//api/player/login" are the same.
std::string_view WithoutFirstSlashes(std::string_view path) {
  return path.substr(std::min(path.find_first_not_of('/'), path.size()));
}

}

PuzzleServer::PuzzleServer(ServerSettings settings)
    : Settings(std::move(settings)),
      Texts(Files(Settings.Assets / "server/pages")),
      Calls(Files(Settings.Data, Access::OwnerOnly), Texts, AheadOfToday(Settings.Date)),
      Listener([this](const HttpQuestion& question) { return Respond(question); }) {}

PuzzleServer::~PuzzleServer() { Stop(); }

bool PuzzleServer::Start() {
  if (Listener.IsOpen()) return true;
  auto port = Listener.Bind(Settings.Port);
  if (!port) return false;
  Settings.Port = *port;
  Texts.Host = fmt::format("http://127.0.0.1:{}", *port);
  Listener.Listen();
  return true;
}

void PuzzleServer::Stop() {
  Faults.Mend();  // lets go of whoever is kept waiting
  Listener.Close();
}

HttpAnswer PuzzleServer::Respond(const HttpQuestion& question) {
  auto path = WithoutFirstSlashes(question.Path);
  auto answer = AnswerTo(question, path);
  Faults.Spoil(path.starts_with("api/") ? path.substr(4) : path, answer);
  if (path.starts_with("api/")) Encode(answer);
  return answer;
}

HttpAnswer PuzzleServer::AnswerTo(const HttpQuestion& question, std::string_view path) {
  if (path == "generate_204") return {.Status = 204};
  if (path.starts_with("api/")) return {.Body = Calls.Answer(path.substr(4), question.Body)};
  if (path.starts_with("pages/")) return Texts.Get(path.substr(6));
  return {.Status = 404, .Body = "This is the puzzle server. Its calls are below /api/.", .Type = "text/plain"};
}

void PuzzleServer::Encode(HttpAnswer& answer) const {
  if (answer.Status != 200 || answer.Body.empty()) return;
  if (Settings.Compress) {
    answer.Body = Gzip(answer.Body);
    answer.Encoding = "gzip";
  }
  if (Settings.CipherKey) {
    answer.Body = Crypto(*Settings.CipherKey).Encrypt(answer.Body);
    answer.Encoding += answer.Encoding.empty() ? "crypto" : " crypto";
  }
}

}
